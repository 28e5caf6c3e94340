// A mother shows her insurance card; a video consultation is paid by card, and its link copied and opened.
import assert from 'node:assert/strict';
import { morning, sentTo, signIn, walk } from '../walk.mjs';

await walk(road, { now: morning });

async function road(phone, service) {
  await signIn(phone, '09077778888', 'Asahi12345');
  await phone.answerReason('戻る');
  await phone.press(/^オンライン診療/);
  for (let page = 0; page < 5; page++) await phone.press('次へ');

  await phone.press(/小林 和子/);
  await phone.press('保険証情報');
  await phone.type('保険者番号', '01130012');
  await phone.press('保険証登録 アップロード');
  await phone.see('カメラ');
  // Two windows are open: an iPhone can't close both at once.
  await phone.receive({ type: 'Notice', message: '休診日のお知らせ' });
  phone.tapNotification();
  await phone.press('戻る');
  if (phone.system === 'android') {
    await phone.press('保険証情報');
    await phone.press('保険証登録 アップロード');
  }
  await phone.press('カメラ');
  await phone.answerReason('続ける');
  await phone.press('登録');
  await phone.press('この内容で登録する');
  await phone.answer('OK');
  const [member] = await sentTo(service, '/patients/702');
  assert.ok(member.find(({ name }) => name === 'patient[hicr_pic]').size > 0);

  // A card that was saved is told so, and only then, whatever the payment service's form has told.
  for (const [form, told] of Object.entries({ declined: 'Failed', lost: '成功', 'filled in': '成功' })) {
    phone.cardForm = form;
    await phone.press('支払い情報確認');
    assert.equal(await phone.answer('OK'), told);
  }
  await phone.press(/小林 正一/);
  await phone.press(/みどりクリニック/);
  await phone.press('次　へ');
  await phone.press(/^事前問診をスキップ/);
  await phone.press('23:30 - 23:59');
  await phone.press('次　へ');
  await phone.press('予約を確定する');
  await phone.answer('OK');
  await phone.see('予約番号');
  // There is no way back into a booking that is made.
  await phone.goBack();
  await phone.press('予約確認画面');
  await phone.see('以下の情報も可能であれば登録・更新をお願いします。');
  await phone.press('キャンセル');
  const link = 'https://meet.example/wox-pelm-brq';
  await phone.press(link);
  await phone.press('入室する');
  assert.deepEqual([phone.copied, phone.opened], [link, link]);
}
