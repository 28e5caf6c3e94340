import { deleteToken, getToken } from '@react-native-firebase/messaging';
import { wait } from './wait';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  deleteToken: jest.fn(),
  getToken: jest.fn(),
}));
jest.mock('expo-notifications', () => ({ setNotificationHandler() {} }));
jest.mock('./firebase', () => ({ hasFirebase: () => true }));

const { push } = jest.requireActual<typeof import('./push')>('./push.ts');

test("a slow end of the former person's token leaves the next one theirs", async () => {
  const delays = [100, 10];
  let token = 0;
  jest.mocked(getToken).mockImplementation(async () => String(token));
  jest.mocked(deleteToken).mockImplementation(async () => {
    await wait(delays.shift() ?? 0);
    token++;
  });
  await push.unregister();
  const next = await push.token();
  await wait(200);
  expect(next).toBe(String(token));
});
