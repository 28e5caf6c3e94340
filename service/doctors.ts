import { Hono } from 'hono';
import type { Env } from './env';
import { ok, plain, refuse } from './envelope';
import type { Account } from './seeds/accounts';
import { doctorReviews, doctors, priceTiers } from './seeds/doctors';
import { specialities } from './seeds/lists';
import { signedIn } from './session';

const sorters = { rank: 'ratting_new', fav: 'fav_count', patient: 'patient_count', latest: 'id' } as const;

export const doctorCalls = new Hono<Env>()
  .get('/doctors', signedIn, (c) => {
    const { isFav, gender, rank_by } = c.req.query();
    const wanted = (c.req.queries('speciality_ids[]') ?? []).map(
      (wantedId) => specialities.find(({ id }) => id === Number(wantedId))?.name,
    );
    const found = doctors
      .map((doctor) => forAccount(doctor, c.var.account))
      .filter(
        (doctor) =>
          (isFav !== '1' || doctor.is_fav) &&
          (gender === undefined || doctor.gender === Number(gender)) &&
          (!wanted.length || doctor.specialities.some(({ name }) => wanted.includes(name))),
      );
    const key = sorters[rank_by as keyof typeof sorters];
    if (key) found.sort((one, other) => other[key] - one[key]);
    return ok(c, found, { next_page: 0 });
  })
  .get('/home_screen_doctors', signedIn, (c) =>
    plain(
      c,
      doctors.map((doctor) => forAccount(doctor, c.var.account)),
    ),
  )
  .get('/doctors/:id', signedIn, (c) => {
    const doctor = findDoctor(c.req.param('id'));
    return doctor ? ok(c, forAccount(doctor, c.var.account)) : refuse(c, '医師が見つかりません。');
  })
  .get('/doctors/:id/feed_back', signedIn, (c) =>
    ok(c, {
      feed_backs: (doctorReviews[Number(c.req.param('id'))] ?? []).map(([answer_rate, answer_text]) => ({
        doctor_feed_back_answers: [
          { q_type: 0, answer_rate },
          { q_type: 1, answer_text },
        ],
      })),
    }),
  )
  .put('/doctors/:id/add_to_favorite', signedIn, (c) => {
    const doctor = findDoctor(c.req.param('id'));
    if (!doctor) return refuse(c, '医師が見つかりません。');
    const { favouriteDoctors } = c.var.account;
    if (!favouriteDoctors.delete(doctor.id)) favouriteDoctors.add(doctor.id);
    return ok(c);
  })
  .get('/fav_doctor_count', signedIn, (c) =>
    plain(c, { fav_doctor_count: c.var.account.favouriteDoctors.size }),
  )
  .get('/consultation_points', signedIn, (c) => plain(c, { answers: priceTiers }));

export const findDoctor = (id: string) => doctors.find((doctor) => doctor.id === Number(id));

export function forAccount(doctor: (typeof doctors)[number], { favouriteDoctors }: Account) {
  const is_fav = favouriteDoctors.has(doctor.id);
  return { ...doctor, is_fav, fav_count: doctor.fav_count + (is_fav ? 1 : 0) };
}
