import { Hono } from 'hono';
import type { Env } from './env';
import { bodyOf, ok, refuse } from './envelope';
import { companyWith } from './seeds/companies';
import { patientOf, signedIn, unknownPatient } from './session';
import { remember } from './state';

interface StaffRequest {
  patient_id: number;
  teacher_ids: number[];
  content: string;
  /** 0 to teachers, 1 to the counsellor, 2 to the doctor. */
  type: number;
}

/** The requests that the staff of a school has not answered yet. */
const requestsIn = remember((): StaffRequest[] => []);

const stillOpen = '前回の相談が終わっていません';

/** What members ask of their school's staff. */
export const consultationRequests = new Hono<Env>()
  .get('/consultation_requests/validate_patient_request', signedIn, (c) => {
    const patient = patientOf(c, c.req.query('patient_id'));
    if (!patient) return refuse(c, unknownPatient);
    const isOpen = requestsIn(c.var.state).some(
      ({ patient_id, type }) => patient_id === patient.id && type === Number(c.req.query('request_type')),
    );
    return isOpen ? refuse(c, stillOpen) : ok(c);
  })
  .post('/consultation_requests', signedIn, async (c) => {
    const { patient_id, teacher_ids = [], content = '', type = 0 } = await bodyOf<StaffRequest>(c);
    const patient = patientOf(c, String(patient_id));
    if (!patient) return refuse(c, unknownPatient);
    if (!companyWith(patient.company_id)?.detail?.is_consultation_request) {
      return refuse(c, 'この機能は利用できません。');
    }
    const open = requestsIn(c.var.state);
    if (open.some((one) => one.patient_id === patient.id && one.type === type)) return refuse(c, stillOpen);
    open.push({ patient_id: patient.id, teacher_ids, content, type });
    return ok(c, {}, { message: '送信しました。' });
  });
