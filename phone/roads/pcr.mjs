// A test is booked at the venue whose code the camera sees; its code turns at the counter, and a result is proved, also
// where a Wi-Fi had sent its log-in page in place of the certificate. A log-out takes the certificate along.
import assert from 'node:assert/strict';
import { morning, signIn, signOut, walk } from '../walk.mjs';

await walk(road, { now: morning });

async function road(phone) {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.press(/^新型コロナ検査/);
  await phone.press('山田 太郎');
  await phone.press('検査予約');
  await phone.answerReason('続ける');
  await phone.report('ViewManagerAdapter_ExpoCamera', 'topBarcodeScanned', { data: 'EKIMAE01' });
  await phone.press('予約日程選択');
  await phone.press(/^予約する/);
  await phone.type('ご来場の方法', '電車で伺います');
  await phone.press('同意書確認');
  await phone.type('氏名', '山田 太郎');
  await phone.press('同意する');
  await phone.press('予約する');
  await phone.answer('新型コロナ検査トップへ');

  await phone.press('予約コードの確認');
  await phone.press('タップで回転');
  await phone.press('受付済みにする');
  await phone.goBack();
  await phone.press('証明書');
  await phone.press('陰性証明書を表示する');
  await phone.report('RNPDFPdfView', 'topChange', { message: 'error|This is no document' });
  await phone.settle();
  await phone.report('RNPDFPdfView', 'topChange', { message: 'loadComplete|1|595|842' });
  await phone.goBack();
  await phone.see('陰性証明書');

  assert.equal(phone.files.size, 1);
  await signOut(phone);
}
