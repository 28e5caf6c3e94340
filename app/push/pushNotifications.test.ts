import { session } from '@/app/session/session';
import { kv } from '@/platform/kv';
import { push } from '@/platform/push';
import { displayNotification } from './pushNotifications';

test('messages about somebody appear only while that person is signed in', async () => {
  const show = jest.spyOn(push, 'show').mockResolvedValue();
  const dismissAll = jest.spyOn(push, 'dismissAll');
  const message = { message: '医師から回答が届きました。' };

  await kv.set('auth', '{"initialized":true,"patientId":3}');
  await displayNotification(message);
  expect(show).toHaveBeenCalledTimes(1);

  await session.clearDevice();
  expect(dismissAll).toHaveBeenCalled();
  await displayNotification(message);
  await session.save({ initialized: true, fromAuthFlow: false });
  await displayNotification(message);
  expect(show).toHaveBeenCalledTimes(1);
});
