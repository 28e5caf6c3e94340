import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context, type MiddlewareHandler } from 'hono';
import type { Env } from './env';

const dist = join(__dirname, '../dist');
const notBuilt = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Tavro</title>
<p>This is the local service. The terminal of <code>npm start</code> names the app's own address.</p>
<p>The app of <code>npm run build:web</code> appears here once it is built.</p></html>`;

/** Files whose names carry a digest of their contents never change under that name, nor do the fonts of a version. */
const isFinal = (path: string) => /[.-][0-9a-f]{32}(@\dx)?\.\w+$|\/fonts\/\d/.test(path);

function cacheHeader(path: string, c: Context) {
  c.header('Cache-Control', isFinal(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
}

/** Serves a folder from when it has been built, which may be while the service runs. */
function built(name: string, path?: string): MiddlewareHandler<Env> {
  const root = join(dist, name);
  let serve: MiddlewareHandler<Env> | undefined;
  return async (c, next) => {
    if (!existsSync(root)) return next();
    serve ??= serveStatic<Env>({ root, path, onFound: cacheHeader });
    return serve(c, next);
  };
}

// The gallery of the UI kit and the two apps of the benchmark stand beside the app under their names.
const besides = new Hono<Env>();
for (const name of ['kit', 'release', 'empty']) {
  besides
    .on('GET', ['/_expo/*', '/assets/*', '/fonts/*'], built(name))
    .on('GET', [`/${name}`, `/${name}/*`], built(name, 'index.html'));
}

export const webApp = new Hono<Env>()
  .get('*', built('web'))
  .route('/', besides)
  .use('*', async (c, next) => {
    // A path with an extension is a file that is missing; any other is a screen of the app.
    if (/\.\w+$/.test(c.req.path)) return c.text('Not found', 404);
    if (!existsSync(join(dist, 'web/index.html'))) return c.html(notBuilt, 503);
    await next();
  })
  .get('*', built('web', 'index.html'));
