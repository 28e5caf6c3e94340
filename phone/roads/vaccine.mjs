// A dose is recorded with a photo of its certificate and the day from the system's picker.
import assert from 'node:assert/strict';
import { sentTo, signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.press(/^デジタルワクチン手帳/);
  await phone.press('山田 太郎');
  await phone.press(/^インフルエンザワクチン/);
  await phone.press(/^接種情報を入力/);
  await phone.press(/^メーカー/);
  await phone.press('みどり製薬');
  await phone.press('選択');
  await phone.chooseDate(/^接種日時/, new Date(2026, 10, 7, 10));
  await phone.press(/アップロード$/);
  await phone.press(/^以下の赤枠内.*予防接種済証/);
  await phone.press('カメラ');
  await phone.answerReason('続ける');
  await phone.press('この内容で保存する');
  await phone.see('接種済');
  await phone.goBack();
  await phone.see('登録済のワクチン');

  const [dose] = await sentTo(service, '/vaccination_records');
  assert.ok(dose.some(({ size }) => size > 0));
});
