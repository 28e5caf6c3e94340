// A notice is swiped into the trash, another one read in English.
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.press(/^お知らせ/);
  await phone.see('1 - 20 | 45');
  await phone.press('ゴミ箱 保護者会のお知らせ');
  await phone.see('1 - 20 | 44');
  await phone.press(/^健診のご案内 & 予約/);
  await phone.press('Translation（翻訳）');
  await phone.press('English');
  await phone.see('[en] 健診のご案内 & 予約');
  await phone.goBack();
  await phone.see('1 - 20 | 44');
});
