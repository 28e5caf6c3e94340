import { Hono } from 'hono';
import type { Env } from './env';

const places: Record<string, string[][]> = {
  1000001: [['東京都', '千代田区', '千代田']],
  1540024: [['東京都', '世田谷区', '三軒茶屋']],
  4980000: [
    ['愛知県', '弥富市', ''],
    ['三重県', '桑名郡木曽岬町', ''],
  ],
};

/** Stands in for the public search for postal codes, with a few of them. */
export const postalCodes = new Hono<Env>().get('/api/search', (c) => {
  const found = places[c.req.query('zipcode') ?? ''];
  const results = found?.map(([address1, address2, address3]) => ({ address1, address2, address3 })) ?? null;
  return c.json({ status: 200, message: null, results });
});
