import type { Failure } from './fail';
import type { RecordedRequest } from './record';
import { startService, type RunningService } from './startService';

/** Runs the local service where the app under test looks for it, for one test file and reset before each test. */
export function localService() {
  const url = process.env.EXPO_PUBLIC_SERVICE_URL!;
  const post = (path: string, body: object = {}) =>
    fetch(url + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });

  let service: RunningService;
  beforeAll(async () => {
    await (globalThis as { releasePort?: () => Promise<void> }).releasePort?.();
    service = await startService({ port: Number(new URL(url).port) });
  });
  beforeEach(() => post('/dev/reset'));
  afterAll(() => service.stop());

  return {
    /** Opens a session, of the demo account unless another is named. */
    async signIn(credentials = { login: '+819012345678', password: 'Tavro12345' }) {
      const { result } = await (await post('/v9/users/sign_in', credentials)).json();
      const { id, authentication_token: token, patients } = result.user;
      return { token: token as string, authId: String(id), patientId: patients[0].id as number };
    },
    /** Has an account join its city's service or, with an id, one of its members. */
    joinCity(token: string, patientId?: number) {
      const who = patientId ? `patient?patient_id=${patientId}` : 'user?super_city_code=ASAHI-CITY';
      const headers = { 'X-USER-TOKEN': token };
      return fetch(`${url}/v9/super_cities/subscribe_for_${who}`, { method: 'POST', headers });
    },
    /** The requests since the test began; with an ending ("/consultations"), those whose path ends so. */
    requests: async (ending = ''): Promise<RecordedRequest[]> => {
      const all: RecordedRequest[] = await (await fetch(`${url}/dev/requests`)).json();
      return all.filter(({ path }) => path.replace(/\?.*/, '').endsWith(ending));
    },
    /** Lets the next `times` matching requests fail; every one when `times` is left out. */
    fail: (failure: Failure) => post('/dev/fail', failure),
    /** Changes the service's state, as `POST /dev/state` does. */
    setState: (change: object) => post('/dev/state', change),
  };
}
