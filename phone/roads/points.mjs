// Points that were paid for after the session had ended arrive with the next log-in, once; those that are paid for at a
// shop's counter arrive after that.
import assert from 'node:assert/strict';
import { sentTo, setState, signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  const openSale = async () => {
    await signIn(phone);
    await phone.answerReason('戻る');
    await phone.press('プロフィール');
    await phone.press(/^保有ポイント/);
  };
  await openSale();
  await setState(service, { expired: true });
  await phone.press(/^320ポイント追加/);
  await phone.answer('OK');
  assert.equal(phone.purchases.size, 1);

  await phone.goBack();
  await phone.press('ログアウト');
  await phone.answer('ログアウト');
  await openSale();
  await phone.answer('OK');
  await phone.see('820');
  assert.equal(phone.purchases.size, 0);
  const [refused, taken, ...more] = await sentTo(service, '/point_purchase_iap');
  assert.deepEqual(taken, refused);
  assert.deepEqual(more, []);
  if (phone.system === 'ios') return;

  phone.paysLater = true;
  await phone.press(/^530ポイント追加/);
  await phone.settle();
  assert.equal((await sentTo(service, '/point_purchase_iap')).length, 2);
  phone.purchases.forEach((purchase) => (purchase.purchaseState = 'purchased'));
  await phone.goBack();
  await phone.press(/^保有ポイント/);
  await phone.answer('OK');
  await phone.see('1,350');
});
