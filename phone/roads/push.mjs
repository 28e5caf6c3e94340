// A message appears while the app is open; one that arrives while it is closed leads to what it is about.
import assert from 'node:assert/strict';
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.see('体温チェック');
  await phone.settle();

  await phone.receive({ type: 'Notice', message: '健診のご案内' });
  const { content } = phone.notifications.pop();
  assert.equal(content.body, '健診のご案内');
  // Only Android takes the mark on the icon away again.
  assert.equal(content.badge, phone.system === 'ios' ? undefined : 10);

  phone.close();
  await phone.receive({ type: 'AttendBodyTemperatureBot', message: '体温を教えてください。' });
  phone.tapNotification();
  await phone.see(/^現在、受付中のユーザーはいません/);

  phone.close();
  await phone.receive({ type: 'Notice', message: '健診のご案内' });
  phone.isOffline = true;
  phone.tapNotification();
  await phone.see('ネットワークエラー');
  phone.isOffline = false;
  await phone.press('再読み込み');
  await phone.see('1 - 20 | 45');

  phone.close();
  // The app then starts once more, to be mirrored.
  phone.locale = { languageTag: 'ar-EG', textDirection: 'rtl' };
  await phone.receive({ type: 'Notice', message: '健診のご案内' });
  phone.tapNotification();
  await phone.see('1 - 20 | 45');
});
