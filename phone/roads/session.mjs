// Whoever is signed in stays so, and only they, when Android makes the window anew; after a log-out the phone gets push
// messages again for the next one. A session that ends on a page leads to the log-in.
import assert from 'node:assert/strict';
import { sentTo, setState, signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  const renewWindow = () => phone.system === 'android' && phone.renewWindow();
  await signIn(phone);
  // The question for the position stays open in the new window.
  await phone.see(phone.system === 'android' ? '続ける' : '体温チェック');
  await phone.settle();
  renewWindow();
  await phone.answerReason('戻る');
  await phone.press('プロフィール');
  // No server hears of it, and an iPhone shows by itself what they still send.
  phone.isOffline = true;
  await phone.press('ログアウト');
  await phone.answer('ログアウト');
  await phone.see('ログイン');
  phone.isOffline = false;
  if (phone.system === 'ios') assert.equal(phone.takesMessages, false);
  renewWindow();
  await signIn(phone, '09077778888', 'Asahi12345');
  await phone.answerReason('戻る');
  await phone.see('体温チェック');
  await phone.settle();

  if (phone.system === 'ios') assert.equal(phone.takesMessages, true);
  const registered = (await sentTo(service, '/devise_tokens')).filter(({ tokenable_id }) => tokenable_id);
  const token = phone.system === 'ios' ? 'token of the system' : 'token of the messaging service';
  assert.ok(registered.every((registration) => registration.token.startsWith(token)));
  // What the server still sends to the first person is not for the second; an iPhone has one token only.
  assert.equal(new Set(registered.map(({ token }) => token)).size, phone.system === 'ios' ? 1 : 2);
  // By both people
  assert.equal(new Set(registered.map(({ tokenable_id }) => tokenable_id)).size, 2);

  await setState(service, { expired: true });
  await phone.press(/^お知らせ/);
  await phone.see(/もう一度ログインしてください/);
  await phone.press('再読み込み');
  await phone.answer('ログイン画面に戻る');
  await phone.see('ログイン');
});
