// A municipal ID and a business address sign people in by pages of others, also when they looked something up meanwhile.
import { walk } from '../walk.mjs';

await walk(async (phone) => {
  const open = async (...names) => {
    for (const name of names) await phone.press(name);
    if (phone.system === 'ios') return;
    await phone.leavePage();
    for (const name of names) await phone.press(name);
  };
  await open('自治体IDでログイン', 'みどり市');
  await phone.answerPage('佐々木 翔');
  await phone.answerPage('同意してTavroに戻る');
  await phone.see(/メールアドレス/);
  await phone.goBack();

  await phone.press('SSO導入済企業・学校の方');
  await phone.type('メールアドレス', 'alex.morgan@velto.example');
  await open('次へ');
  await phone.answerPage('Alex Morgan');
  await phone.see(/所属の登録/);
});
