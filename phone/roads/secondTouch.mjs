// A hand trembles: the second touch must not choose on the screen that the first one has opened.
import assert from 'node:assert/strict';
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.press('相談する');
  const openRoutes = () => phone.navigation.getState().routes.length;
  await phone.see('ユーザー選択');
  await phone.settle();
  const before = openRoutes();
  await phone.press('山田 太郎', { isSecond: true });
  await phone.settle();
  assert.equal(openRoutes(), before);
  await phone.press('山田 太郎');
  await phone.press('体温チェック');
  await phone.see('体温を入力してください。');
});
