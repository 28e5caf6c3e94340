import { Hono } from 'hono';
import type { Env } from './env';
import { ok, reply, unlessEmpty } from './envelope';
import { professions, reasons, relationships, specialities } from './seeds/lists';
import { allergies, illnesses, medicines } from './seeds/medical';
import { signedIn } from './session';

const pageSize = 20;

/** A page of the entries whose name holds the text; `next_page` is 0 on the last one. */
function search(list: { id: number; name: string }[], text = '', asked = '1') {
  const page = Number(asked) || 1;
  const found = list.filter(({ name }) => name.includes(text.trim()));
  return {
    rows: found.slice((page - 1) * pageSize, page * pageSize),
    next_page: found.length > page * pageSize ? page + 1 : 0,
  };
}

export const lists = new Hono<Env>()
  .get('/specialities', (c) => ok(c, specialities))
  .get('/age_types', signedIn, (c) => ok(c, []))
  .get('/relation_ships', signedIn, (c) => ok(c, relationships))
  .get('/professions', signedIn, (c) => ok(c, professions))
  .get('/reasons', signedIn, (c) => ok(c, reasons))
  .get('/alergies', signedIn, (c) =>
    ok(
      c,
      allergies.filter(({ name }) => name.includes((c.req.query('search') ?? '').trim())),
    ),
  )
  .get('/patient_medicines', signedIn, (c) => {
    const { rows, next_page } = search(medicines, c.req.query('search'), c.req.query('page'));
    return ok(c, rows, { next_page });
  })
  .get('/illnesses', signedIn, (c) => {
    const { rows, next_page } = search(illnesses, c.req.query('search_keyword'), c.req.query('page'));
    return reply(c, { status: 1, message: '', results: unlessEmpty(rows), next_page });
  });
