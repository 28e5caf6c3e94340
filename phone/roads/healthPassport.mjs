// Somebody who recovers at home shows the health passport.
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  await signIn(phone, '09066665555', 'Aozora12345');
  await phone.answerReason('戻る');
  await phone.press(/健康パスポート/);
  await phone.press(/森 健一/);
  await phone.see(/^\d{4}\.\d{1,2}\.\d{1,2} \d\d:\d\d$/);
  await phone.goBack();
  await phone.see('ユーザー選択');
});
