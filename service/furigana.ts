import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf } from './envelope';
import { readings } from './seeds/readings';

interface Word {
  surface: string;
  furigana?: string;
}

const longest = Math.max(...Array.from(readings.keys(), (word) => word.length));

/** Cuts a text into the words that are known, longest first, and what stands between them. */
function words(text: string): Word[] {
  const found: Word[] = [];
  let plain = '';
  const closePlain = () => {
    if (plain) found.push({ surface: plain });
    plain = '';
  };
  for (let start = 0; start < text.length;) {
    let length = longest;
    while (length > 0 && !readings.has(text.slice(start, start + length))) length--;
    const surface = text.slice(start, start + (length || 1));
    if (length || surface === '\n') {
      closePlain();
      found.push({ surface, furigana: readings.get(surface) });
    } else {
      plain += surface;
    }
    start += surface.length;
  }
  closePlain();
  return found;
}

/** Stands in for the furigana service, with the words that the seeded accounts meet. */
export const furigana = new Hono<Env>().post('/V2/furigana', async (c) => {
  const { id, params } = await bodyOf<{ id: string; params: { q: string } }>(c);
  return c.json({ id, jsonrpc: '2.0', result: { word: words(String(params?.q ?? '')) } });
});
