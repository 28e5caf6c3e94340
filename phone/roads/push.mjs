// A message that arrives while the app is closed leads to what it is about.
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.see('体温チェック');
  await phone.settle();

  phone.close();
  await phone.receive({ type: 'AttendBodyTemperatureBot', message: '体温を教えてください。' });
  phone.tapNotification();
  await phone.see(/^現在、受付中のユーザーはいません/);
});
