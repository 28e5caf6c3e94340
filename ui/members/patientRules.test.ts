import dayjs from 'dayjs';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { listedPatients } from './listedPatients';

test.each([
  ['twelve years before this one', dayjs().subtract(12, 'year').startOf('year').format('YYYY-MM-DD'), 1],
  ['thirteen years before this one', dayjs().subtract(13, 'year').endOf('year').format('YYYY-MM-DD'), 2],
  ['nobody knows when', undefined, 2],
])('a member born %s is in the right age segment', (_, date_of_birth, segment) => {
  expect(toConsultationPatient({ id: 1, date_of_birth }).ageSegmentId).toBe(segment);
});

test('the organisation is that of the member, or the own record of one who has none', () => {
  const organization = { id: 7, name: '町内会', organization_type: 2, company_code: 'A1', status: 2 };
  expect(toConsultationPatient({ id: 1, gender: 0, company_id: 0, organization })).toMatchObject({
    genderSegmentId: 0,
    organization,
  });
  const member = { company_id: 9, company_name: '緑小学校', parent_department_name: '3年', qr_code: '' };
  expect(toConsultationPatient({ id: 1, ...member, uniq_number: 44, organization }).organization).toEqual({
    id: 9,
    name: '緑小学校',
    organization_type: 2,
    departmentName: '3年',
    company_code: '44',
    c_department_id: undefined,
  });
});

test.each([
  ['23:00', [1, 2]],
  ['05:00', [1, 2]],
  ['12:00', [2]],
])("at %s the school's check lists those whose organisation has it open", (time, ids) => {
  jest.useFakeTimers({ now: new Date(`2026-06-01T${time}:00+09:00`) });
  const setting = { can_use_health_check: true, can_use_heart_and_health: false };
  const hours = { operation_start_at: '22:00', operation_finish_at: '06:00' };
  const settings = [
    { company_id: 1, ...setting, ...hours, can_set_active_operation_hours: true },
    { company_id: 2, ...setting, ...hours, can_set_active_operation_hours: false },
  ];
  const patients = [1, 2, 3].map((id) => ({ id, company_id: id }));
  expect(listedPatients(patients, 'StudentCheck', settings).map(({ id }) => id)).toEqual(ids);
  expect(listedPatients(patients, 'StudentHeartAndHealth', settings)).toEqual([]);
  expect(listedPatients(patients, 'Consultation', settings)).toBe(patients);
  const pupil = { ...patients[0]!, company_detail: { company_type_id: 3 } };
  expect(listedPatients([pupil, patients[1]!], 'BodyTemperatureCheck')).toEqual([patients[1]]);
  jest.useRealTimers();
});
