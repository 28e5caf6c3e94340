import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import type { Env } from './env';
import { remember, type State } from './state';

const root = join(__dirname, 'pictures');

/** Photos and videos that were sent; the index is part of their address. */
const uploadsIn = remember((): File[] => []);

/** Gives the address under which a sent file is found from now on. */
export function keepPicture(state: State, file: File) {
  return `/pictures/uploads/${uploadsIn(state).push(file) - 1}`;
}

export const pictures = new Hono<Env>()
  .get('/uploads/:index', async (c) => {
    const upload = uploadsIn(c.var.state)[Number(c.req.param('index'))];
    if (!upload) return c.notFound();
    return c.body(await upload.arrayBuffer(), 200, {
      // The app declares videos as images, so the name decides.
      'Content-Type': getMimeType(upload.name) ?? (upload.type || 'application/octet-stream'),
      'Content-Security-Policy': 'sandbox',
    });
  })
  .get('*', serveStatic<Env>({ root, rewriteRequestPath: (path) => path.replace('/pictures', '') }));

const documentNames: Record<string, string> = { 304: 'checkup', 309: 'thermometer', 312: 'home' };

/** The pictures of the conditions that the app itself names, by the number of the condition. */
export const documents = new Hono<Env>().get(
  '/diseases/avatars/000/000/*',
  serveStatic<Env>({ root, rewriteRequestPath: (path) => `/${documentNames[path.split('/')[6]!]}.png` }),
);
