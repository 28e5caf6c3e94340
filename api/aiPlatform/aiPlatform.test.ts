import { http } from '@/platform/http';
import { tavroApi, tavroApiExports } from '.';

jest.mock('@/platform/http', () => ({ http: jest.fn() }));
const sent = jest.mocked(http);
const { OrganizationApiFactory, DoctorApiFactory, FaqApiFactory, HospitalApi } = tavroApiExports;

beforeEach(() => {
  sent.mockReset().mockResolvedValue({ status: 200, headers: {}, data: {} });
});

const doctors = DoctorApiFactory({}, '');
const organizations = OrganizationApiFactory({}, '');
const json = { 'Content-Type': 'application/json' };

test.each<[string, () => Promise<unknown>, object]>([
  [
    'required arguments, token and body',
    () => tavroApi.patient.patientPutFamilyPatient(12, '3/4', 't', { a: 1 }),
    {
      method: 'PUT',
      url: expect.stringMatching(/\w\/v8\/patients\/12\/family_patients\/3%2F4$/),
      headers: { ...json, Authorization: 't' },
      data: '{"a":1}',
    },
  ],
  [
    'optional arguments left out',
    () => tavroApi.auth.authPatientGetStatus(undefined, '090'),
    { method: 'GET', url: expect.stringMatching(/status\?mobile_number=090$/), headers: {} },
  ],
  [
    'lists, and null in a list and in a value',
    () => doctors.doctorListDoctors('near', null, 2, undefined, false, [3, 5], null),
    {
      method: 'GET',
      url: '/v8/doctors?sort=near&limit=&page=2&favorite=false&specialty_ids=3&specialty_ids=5',
      headers: {},
    },
  ],
  [
    'dates and text for dates',
    () => organizations.organizationListStressCheck(1, undefined, new Date(0), '2024-05-01', 't'),
    {
      method: 'GET',
      url:
        '/v8/organizations/1/stress_checks' +
        '?created_at_gte=1970-01-01T00%3A00%3A00.000Z&created_at_lt=2024-05-01',
      headers: { Authorization: 't' },
    },
  ],
])('request: %s', async (_, call, request) => {
  await call();
  expect(sent).toHaveBeenCalledWith(request);
});

test('the first missing argument is named and nothing is sent', async () => {
  const call = tavroApi.patient.patientPutNotificationSetting(12, null, {});
  await expect(call).rejects.toMatchObject({
    field: 'authorization',
    message:
      'Required parameter authorization was null or undefined when calling patientPutNotificationSetting.',
  });
  expect(sent).not.toHaveBeenCalled();
});

test('a scanned code cannot lead out of its place in a path', async () => {
  await expect(tavroApi.registration.registrationGetOrganizationFamily('..')).rejects.toThrow(RangeError);
  expect(sent).not.toHaveBeenCalled();
});

test("the settings' key stands in for a missing token, where an operation takes one", async () => {
  const settings = { apiKey: async (header: string) => `key for ${header}` };
  await DoctorApiFactory(settings, '').doctorGetDoctor(1);
  await DoctorApiFactory(settings, '').doctorGetDoctor(1, 't');
  await FaqApiFactory(settings, '').faqList('patient');
  expect(sent.mock.calls.map(([{ headers }]) => headers?.Authorization)).toEqual([
    'key for Authorization',
    't',
    undefined,
  ]);
});

test('options of one call come last; the class takes its server from the settings', async () => {
  const hospitals = new HospitalApi({ basePath: 'https://b' }, 'https://a');
  await hospitals.hospitalDetail('1', { query: { lang: 'ja' }, headers: { A: '1' } });
  expect(sent).toHaveBeenCalledWith({
    method: 'GET',
    url: 'https://b/v8/hospitals/1?lang=ja',
    headers: { A: '1' },
  });
});
