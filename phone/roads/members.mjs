// A father joins the family; his day of birth comes from the system's picker, his card from the camera.
import assert from 'node:assert/strict';
import { sentTo, signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.press('プロフィール');
  await phone.press('ユーザー管理');
  await phone.press('ユーザーを追加する');
  await phone.type('姓', '山田');
  await phone.type('姓（ふりがな)', 'やまだ');
  await phone.type('名', '一郎');
  await phone.type('名（ふりがな)', 'いちろう');
  await phone.chooseDate(/^生年月日/, new Date(1949, 6, 15));
  await phone.press(/^性別/);
  await phone.press('男性');
  await phone.press('選択');
  await phone.press(/^続柄/);
  await phone.press('父');
  await phone.press('選択');
  await phone.press(/^身分証登録/);
  await phone.press('カメラ');
  await phone.answerReason('続ける');
  await phone.press('この内容で登録する');
  await phone.answer('OK');
  await phone.press('山田 一郎');
  await phone.goBack();
  await phone.see('ユーザー管理');

  const [member] = await sentTo(service, '/patients');
  const sent = (name) => member.find((part) => part.name === `patient[${name}]`);
  assert.match(sent('date_of_birth').value, /^1949.07.15/);
  assert.ok(sent('id_card').size > 0);
});
