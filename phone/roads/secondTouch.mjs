// A hand trembles: a further touch must not choose on the screen that the first one has opened. What was there before may
// be touched as fast as anybody likes.
import assert from 'node:assert/strict';
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  const touchAgain = async (name) => {
    await phone.press(name, { isSecond: true });
    await phone.settle();
  };
  await signIn(phone);
  await phone.answerReason('戻る');
  const consult = await phone.press('相談する');
  await phone.see('ユーザー選択');
  // The phone is busy, and still shows the home.
  await phone.touch(consult, true);
  await phone.settle();
  await phone.goBack();
  await phone.press('相談する');
  const openRoutes = () => phone.navigation.getState().routes.length;
  await phone.see('ユーザー選択');
  await phone.settle();
  const before = openRoutes();
  await touchAgain('山田 太郎');
  await touchAgain('山田 太郎');
  assert.equal(openRoutes(), before);

  await phone.press('山田 太郎');
  await phone.press('発熱');
  await phone.see(/^熱はいつから/);
  await phone.press('戻る');
  await touchAgain('戻る');

  // Whoever has missed a button means the next touch.
  await phone.miss('ユーザー選択');
  await touchAgain('山田 太郎');
  await phone.press('発熱');
  await phone.press('スキップ');
  await phone.press('スキップ');
  // Ticked, cleared and ticked: its mark comes and goes under the finger.
  await phone.press('せき');
  await touchAgain('せき');
  await touchAgain('せき');
  await phone.press('OK');
  await phone.see('のどやおなかの具合はどうですか？');
});
