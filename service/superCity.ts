import { Hono } from 'hono';
import type { Env } from './env';
import { ok, refuse } from './envelope';
import { superCities, superCityTerm } from './seeds/cities';
import { patientOf, signedIn, unknownPatient } from './session';

const unknownCode = '自治体コードが正しくありません。';

const withCode = (code?: string) => superCities.find((city) => city.code === code)?.record;

/** The account joins a municipal service, then its members one by one. */
export const superCity = new Hono<Env>()
  .get('/super_cities', signedIn, (c) => {
    const city = withCode(c.req.query('super_city_code'));
    return city ? ok(c, city) : refuse(c, unknownCode);
  })
  .get('/super_cities/super_city_term', signedIn, (c) => {
    const city = superCities.find(({ record }) => record.id === Number(c.req.query('super_city_id')));
    return city
      ? ok(c, { term_content: superCityTerm(city.record.name) })
      : refuse(c, '利用規約が見つかりません。');
  })
  .post('/super_cities/subscribe_for_user', signedIn, (c) => {
    const city = withCode(c.req.query('super_city_code'));
    if (!city) return refuse(c, unknownCode);
    const { account } = c.var;
    account.super_city_id = city.id;
    for (const one of account.patients) one.super_city_online_medical_available = city.is_online_medical;
    return ok(c, {}, { message: `${city.name}のサービスに登録しました。` });
  })
  .post('/super_cities/subscribe_for_patient', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    if (!c.var.account.super_city_id) return refuse(c, '先に自治体のサービスへの登録が必要です。');
    patient.super_city_id = c.var.account.super_city_id;
    return ok(c, {}, { message: '登録しました。' });
  })
  .post('/super_cities/unsubscribe_for_user', signedIn, (c) => {
    const { account } = c.var;
    delete account.super_city_id;
    for (const one of account.patients) {
      delete one.super_city_id;
      delete one.super_city_online_medical_available;
    }
    return ok(c, {}, { message: '登録を解除しました。' });
  });
