import { Hono } from 'hono';
import type { Env } from './env';
import { formOf } from './envelope';

/** Marks a text with the language that it should be translated into; Japanese it is already. */
export const translation = new Hono<Env>().post('/s/:deployment/exec', async (c) => {
  const field = await formOf(c);
  const target = field('target');
  return c.json({ code: 200, text: target === 'ja' ? field('text') : `[${target}] ${field('text')}` });
});
