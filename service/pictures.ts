import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import type { Env } from './app';

const root = join(__dirname, 'pictures');

export const pictures = new Hono<Env>()
  .get('/uploads/:index', async (c) => {
    const upload = c.var.state.uploads[Number(c.req.param('index'))];
    if (!upload) return c.notFound();
    return c.body(await upload.arrayBuffer(), 200, {
      // The app declares videos as images, so the name decides.
      'Content-Type': getMimeType(upload.name) ?? (upload.type || 'application/octet-stream'),
      'Content-Security-Policy': 'sandbox',
    });
  })
  .get('*', serveStatic<Env>({ root, rewriteRequestPath: (path) => path.replace('/pictures', '') }));
