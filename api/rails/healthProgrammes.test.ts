import { http } from '@/platform/http';
import { tavroRailsApi as api } from '.';

jest.mock('@/platform/http', () => ({ http: jest.fn() }));
const sent = jest.mocked(http);

beforeEach(() => {
  sent.mockReset().mockResolvedValue({ status: 200, headers: {}, data: {} });
});

const booking = {
  vaccine_id: 1,
  patient_id: 7,
  vaccination_frequency: 1,
  schedule_section_id: 5,
  free_input_title: '',
  input_areas: [],
};

test.each<[string, () => Promise<unknown>]>([
  [
    'GET /v9//temperatures?page=1&language_code=ja',
    () => api.temperatures.getTemperatures('t', 1, undefined, 'ja'),
  ],
  ['GET /v9//stress_checks?patient_id=&page=1', () => api.stressCheck.getStressChecks('t', undefined, 1)],
  [
    'GET /v9//health_forcasts?location=&number_of_days=14',
    () => api.healthForecast.getHealthForecastData('t', 0, 14, ''),
  ],
  [
    'GET /v9//keyword_counts?prefecture_ids=8%2C13&current_prefecture_name=&date=2025%2F01%2F31',
    () => api.healthForecast.getDeseaseCharts('t', [8, 13], '2025/01/31', ''),
  ],
  [
    'GET /v9/vaccines?app_language_id=ja',
    () => api.vaccine.getVaccines('t', { app_language_id: 'ja', patient_id: 0 }),
  ],
  [
    'GET /v9/patients/get_patient_information?id=0',
    () => api.checkPCR.getPatientInfo('t', { patient_id: 0 }),
  ],
  [
    'POST /v9/vaccination_reservations',
    () => api.vaccinationData.vaccinationConfirmReservationsAPI('t', { vaccination_reservation: booking }),
  ],
  [
    'PUT /v9/vaccination_reservations',
    () =>
      api.vaccinationData.vaccinationConfirmReservationsAPI('t', {
        vaccination_reservation: { ...booking, isReservationUpdate: true },
      }),
  ],
  ['GET /v10//health_check_answers/7', () => api.schoolHealthCheck.getHealthCheckRecord('t', undefined, 7)],
])('%s', async (request, call) => {
  await call();
  const [{ method, url }] = sent.mock.calls[0]!;
  expect(`${method} ${url.replace(/^https?:\/\/[^/]+/, '')}`).toBe(request);
});

test("today's check status asks for the day on the device's clock", async () => {
  jest.useFakeTimers({ now: new Date(2025, 0, 5, 0, 10) });
  await api.schoolHealthCheck.getHealthCheckStatus('t');
  jest.useRealTimers();
  expect(sent.mock.calls[0]![0].url).toMatch(/\?date=2025-01-05$/);
});
