import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { strToU8, zipSync } from 'fflate';

const folder = join(__dirname, 'pack');

const style = readFileSync(join(folder, 'document.css'), 'utf8');

/** The documents stand in the folder without what they all begin with. */
const page = (text: string) => `<!doctype html>
<html lang="ja">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${/<h1>(.*?)<\/h1>/.exec(text)?.[1]}</title>
<style>
${style}</style>
${text}</html>
`;

const members: Record<string, string> = {};
for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
  if (!entry.isFile() || entry.name === 'document.css') continue;
  const path = join(entry.parentPath, entry.name);
  const text = readFileSync(path, 'utf8');
  members[relative(folder, path).split(sep).join('/')] = entry.name.endsWith('.html') ? page(text) : text;
}

/** The name follows the contents: the app downloads a pack again only under a new address. */
const digest = createHash('sha256').update(JSON.stringify(members)).digest('hex');
export const packName = `start-${digest.slice(0, 12)}.zip`;

export function packDocument(name: string): string | undefined {
  return members[name];
}

/** The pack names its own address and those of its documents, so it differs by the origin that is asked. */
export function packZip(origin: string) {
  const documents = Object.keys(members).filter((name) => name.startsWith('jp/docs/'));
  const generated = {
    'info.json': JSON.stringify({ start_file: `${origin}/pack/${packName}` }),
    'urltbl.tsv': documents.map((name) => `${name}\t${origin}/pack/${name}\n`).join(''),
  };
  const files = Object.entries({ ...members, ...generated }).map(([name, text]) => [name, strToU8(text)]);
  return new Uint8Array(zipSync(Object.fromEntries(files)));
}
