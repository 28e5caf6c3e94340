// A notice is swiped into the trash, another one read in English: on an iPhone the choice stays open over a reminder that
// is tapped meanwhile.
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
  const english = await phone.see('English');
  if (phone.system === 'ios') {
    await phone.receive({ type: 'AttendBodyTemperatureBot', message: '体温を教えてください。' });
    phone.tapNotification();
    await phone.see(/^現在、受付中のユーザーはいません/);
  }
  await phone.touch(english);
  if (phone.system === 'ios') await phone.goBack();
  await phone.see('[en] 健診のご案内 & 予約');
  await phone.goBack();
  await phone.see('1 - 20 | 44');
});
