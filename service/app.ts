import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { getPath } from 'hono/utils/url';
import { aiPlatform } from './aiPlatform';
import * as areas from './areas';
import { businessPages } from './businessId';
import { chartPage } from './chartPage';
import { cityId, cityPages } from './cityId';
import { devCalls } from './dev';
import type { Env } from './env';
import { refuse } from './envelope';
import { failOnDemand } from './fail';
import { familyDoctors } from './familyDoctors';
import { furigana } from './furigana';
import { geocoding } from './geocoding';
import { isLocalOrigin } from './localOrigin';
import { onlineCare } from './onlineCare';
import { documents, pictures } from './pictures';
import { postalCodes } from './postalCodes';
import { record } from './record';
import { schoolHealthCheck } from './schoolHealthCheck';
import { sites } from './sites';
import { start } from './start';
import type { State } from './state';
import { tiles } from './tiles';
import { translation } from './translation';
import { webApp } from './web';

/** Every REST base of the app; whatever lies under them is an API call and never the web app. */
const bases = ['/v9', '/sso/v1', '/v10', '/v1/tavro_patient', '/family-doctor', '/ai', '/FuriganaService'];
const startFiles = [
  '/common_start_info.json',
  '/pack',
  '/dev/maintenance-check',
  '/prod',
  '/ulog',
  '/postal',
  '/macros',
];

/** One service with a state of its own. */
export function createApp(state: State = new Map()) {
  // The app joins "/v9/" and "/users" to "/v9//users", as the real servers accept it.
  const app = new Hono<Env>({ getPath: (request) => getPath(request).replace(/\/{2,}/g, '/') });

  app.use(async (c, next) => {
    const { host = '', origin } = c.req.header();
    const isKnown = isLocalOrigin(`http://${host}`) && (!origin || isLocalOrigin(origin));
    return isKnown ? next() : c.text('Only pages of this machine may call the local service.', 403);
  });
  app.use(cors({ origin: (origin) => (isLocalOrigin(origin) ? origin : null) }));
  app.use(compress());
  app.use(async (c, next) => {
    c.set('state', state);
    await next();
  });
  for (const path of [...startFiles, ...bases]) app.use(`${path}/*`, record, failOnDemand);

  app.route('/', start);
  app.route('/dev', devCalls());
  for (const area of Object.values(areas)) app.route('/v9', area);
  app.route('/sso/v1', cityId);
  app.route('/ai', aiPlatform);
  app.route('/family-doctor', familyDoctors);
  app.route('/FuriganaService', furigana);
  app.route('/v10', schoolHealthCheck);
  app.route('/v1/tavro_patient', onlineCare);
  app.route('/postal', postalCodes);
  app.route('/macros', translation);
  app.route('/pictures', pictures);
  app.route('/documents', documents);
  app.route('/id/city', cityPages);
  app.route('/id', businessPages);

  for (const base of bases) {
    app.all(`${base}/*`, (c) => refuse(c, `${c.req.method} ${c.req.path} は未対応です。`, 404));
  }
  app.route('/geocode', geocoding);
  app.route('/chart', chartPage);
  app.route('/', sites);
  app.route('/', tiles);
  app.route('/', webApp);

  app.onError((error, c) => {
    console.error(c.req.method, c.req.path, error);
    return refuse(c, 'サーバーでエラーが発生しました。', 500);
  });
  return app;
}
