import { Hono } from 'hono';
import type { Env } from './env';
import { plain } from './envelope';
import { doctors } from './seeds/doctors';
import { drugstores, hospitals, type Hospital } from './seeds/hospitals';
import { specialities } from './seeds/lists';
import { signedIn } from './session';

interface Place {
  lat: number;
  lng: number;
}

const radian = Math.PI / 180;

/** Kilometres, exact enough within a city. */
function distance(one: Place, other: Place) {
  const north = (one.lat - other.lat) * 111.2;
  const east = (one.lng - other.lng) * 111.2 * Math.cos(one.lat * radian);
  return Math.hypot(north, east);
}

/** The nearest first; as they stand for somebody who sends no position. */
function nearest<Row extends Place>(rows: Row[], { latitude, longitude }: Record<string, string>) {
  const here = { lat: Number(latitude), lng: Number(longitude) };
  if (!latitude || !longitude || Number.isNaN(here.lat + here.lng)) return rows;
  return rows.toSorted((one, other) => distance(here, one) - distance(here, other));
}

function isOpen(
  { businessday_start_time: start = '-', businessday_end_time: end = '-' }: Hospital,
  time: string,
) {
  if (start === '-' || end === '-') return false;
  return start <= end ? start <= time && time < end : time >= start || time < end;
}

const pageSize = 10;
/** Kilometres around the position, where the app names no other. */
const radius = 5;

export const hospitalCalls = new Hono<Env>()
  .get('/hospital_list', (c) => {
    const query = c.req.query();
    const here = { lat: Number(query.latitude), lng: Number(query.longitude) };
    const hasPosition = !!query.latitude && !!query.longitude;
    const wanted = query.hospital_speciality
      ?.split(',')
      .map((wantedId) => specialities.find(({ id }) => id === Number(wantedId))?.name ?? '');
    const kind = { 1: 'hospital', 2: 'clinic' }[query.hospital_type ?? ''];
    const found = hospitals.filter(
      (one) =>
        (!hasPosition || distance(here, one) <= (Number(query.radius) || radius)) &&
        (!query.day || query.day !== 'sunday' || one.kind === 'hospital') &&
        (!query.time || isOpen(one, `${query.time}:00`)) &&
        (!wanted || wanted.some((name) => one.remarks?.split(',').includes(name))) &&
        (!kind || one.kind === kind),
    );
    return plain(
      c,
      nearest(found, query).map(({ kind: _, ...shown }) => shown),
    );
  })
  .get('/hospitals', (c) => {
    const query = c.req.query();
    const page = Number(query.page) || 1;
    const found = hospitals.filter(({ hospital_name }) => hospital_name.includes(query.search?.trim() ?? ''));
    return plain(
      c,
      nearest(found, query)
        .slice((page - 1) * pageSize, page * pageSize)
        .map(({ kind, ...shown }) => shown),
      { next_page: found.length > page * pageSize ? page + 1 : 0 },
    );
  })
  .get('/hospitals/:id/doctor_list', signedIn, (c) => {
    const id = Number(c.req.param('id'));
    const found = doctors.filter(({ hospital }) => 'id' in hospital && hospital.id === id);
    return plain(c, found);
  })
  .get('/drug_stores', (c) => plain(c, nearest(drugstores, c.req.query())));
