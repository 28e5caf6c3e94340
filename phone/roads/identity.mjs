// People sign in with a municipal ID and with a business address, on pages of others. On Android they look something up
// meanwhile, and the phone, short of memory, ends the app.
import { walk } from '../walk.mjs';

await walk(async (phone) => {
  const open = async (way) => {
    await way();
    if (phone.system === 'ios') return;
    await phone.leavePage();
    phone.close();
    phone.open();
    await way();
  };
  await open(async () => {
    await phone.press('自治体IDでログイン');
    await phone.press('みどり市');
  });
  await phone.answerPage('佐々木 翔');
  await phone.answerPage('同意してTavroに戻る');
  await phone.see(/メールアドレス/);
  await phone.goBack();

  await open(async () => {
    await phone.press('SSO導入済企業・学校の方');
    await phone.type('メールアドレス', 'alex.morgan@velto.example');
    await phone.press('次へ');
  });
  await phone.answerPage('Alex Morgan');
  await phone.see(/所属の登録/);
});
