import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import type { PatientModel } from '@/api/rails/patientModel';
import { joinSchoolChecks, schoolChecksNow } from './cards/schoolCards';
import { hasMissedContact } from './records/SchoolContactRow';
import { recordTexts } from './records/texts';
import { consultationNotice } from './records/useConsultationNotice';

const consultation = (
  id: number,
  doctor_response: ConsultationDetail['doctor_response'],
  is_cancel = false,
) => ({
  id,
  is_cancel,
  doctor_response,
  patient: { id: 1, first_name: '', last_name: '' },
  created_at: '',
});
const waiting = consultation(1, {});
const unread = consultation(2, { doctor_id: 51, is_read: false });
const read = consultation(3, { doctor_id: 51, is_read: true });

test.each([
  [[waiting, unread, read], '1件の回答待ち'],
  [Array<typeof waiting>(10).fill(waiting), '10件以上の回答待ち'],
  [[unread, unread, read], '2件の返信が届いています'],
  [[consultation(4, {}, true), consultation(5, { doctor_id: 51 }, true), read], undefined],
])('what the consultations wait for (%#)', (consultations, notice) => {
  expect(consultationNotice(consultations, recordTexts.ja)).toBe(notice);
});

const pupil: PatientModel = { id: 602, company_id: 21 };
const employee: PatientModel = { id: 603, company_id: 11 };

test('a member of an organisation who has yet to report is reminded of it', () => {
  jest.useFakeTimers({ now: new Date('2026-01-05T08:00:00+09:00') });
  const answered = { patient_id: 603, last_answered_at: '2026-01-05T07:00:00+09:00' };
  const yesterday = { patient_id: 603, last_answered_at: '2026-01-04T09:00:00+09:00' };
  expect(hasMissedContact([pupil, employee], [answered])).toBe(true);
  expect(hasMissedContact([employee, { id: 601, company_id: 0 }], [answered])).toBe(false);
  expect(hasMissedContact([employee], [yesterday])).toBe(true);
  expect(hasMissedContact([pupil], [{ patient_id: 602, last_answered_at: null }])).toBe(true);
  expect(hasMissedContact([pupil], [])).toBe(false);
});

test("a school's check opens with its hours, and stays so", () => {
  const setting = {
    company_id: 21,
    can_use_health_check: true,
    can_use_heart_and_health: false,
    can_set_active_operation_hours: true,
    operation_start_at: '06:00',
    operation_finish_at: '09:00',
  };
  jest.useFakeTimers({ now: new Date('2026-01-05T07:00+09:00') });
  const early = schoolChecksNow([pupil], [setting]);
  jest.setSystemTime(new Date('2026-01-05T10:00+09:00'));
  const late = schoolChecksNow([pupil], [setting]);
  jest.useRealTimers();

  expect(early).toEqual({
    contact: { isShown: true, isOpen: true },
    heartAndHealth: { isShown: false, isOpen: false },
  });
  expect(late.contact).toEqual({ isShown: true, isOpen: false });
  expect(joinSchoolChecks(early, late)).toEqual(early);
  expect(schoolChecksNow([employee], [setting]).contact.isShown).toBe(false);
});
