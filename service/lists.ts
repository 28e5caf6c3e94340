import { Hono } from 'hono';
import type { Env } from './env';
import { ok } from './envelope';
import { professions, relationships, specialities } from './seeds/lists';
import { signedIn } from './session';

export const lists = new Hono<Env>()
  .get('/specialities', (c) => ok(c, specialities))
  .get('/age_types', signedIn, (c) => ok(c, []))
  .get('/relation_ships', signedIn, (c) => ok(c, relationships))
  .get('/professions', signedIn, (c) => ok(c, professions));
