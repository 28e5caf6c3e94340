import { Hono, type Context } from 'hono';
import type { Env } from './env';
import { ok } from './envelope';
import { extractionDetails, forecastOf, nationwide, prefectures, reportsOf } from './seeds/healthForecast';
import { signedIn } from './session';

/** Of the prefecture with that id, else of the one with that English name. */
function forecast(c: Context) {
  const { location, number_of_days } = c.req.query();
  const named = prefectures.find(({ global_name }) => global_name === location);
  return ok(c, forecastOf(Number(c.req.param('id')) || named?.id || 0, Number(number_of_days) || 5));
}

export const healthForecast = new Hono<Env>()
  .get('/prefectures', signedIn, (c) => ok(c, { prefecture_list: prefectures }))
  .get('/health_forcasts/covid19_data_extraction_detail', signedIn, (c) => ok(c, extractionDetails))
  .get('/health_forcasts', signedIn, forecast)
  .get('/health_forcasts/:id', signedIn, forecast)
  .get('/keyword_counts', signedIn, (c) => {
    const wanted = (c.req.query('prefecture_ids') ?? '').split(',').map(Number);
    const areas = prefectures.filter(({ id }) => wanted.includes(id));
    return ok(c, [nationwide, ...areas.map(({ local_name }) => reportsOf(local_name))]);
  });
