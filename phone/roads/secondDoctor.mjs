// The photo of an answered question goes on to a second doctor, but not once its server has lost it.
import assert from 'node:assert/strict';
import { sentTo, setState, signIn, signOut, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  await setState(service, { points: 1000 });
  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.press('相談する');
  await phone.press('山田 太郎');
  await phone.press('症状を自由に書いて相談する');
  await phone.type('その他コメントはこちら', '昨夜から熱があります');
  await phone.press('OK');
  await phone.press('アップロード');
  await phone.press('ギャラリー');
  await phone.answerReason('続ける');
  await phone.see('昨夜から熱があります');
  await phone.press('OK');
  await phone.press('スキップ');
  const send = async () => {
    await phone.press('この内容で相談する');
    await phone.press(/^上記の内容で医師に相談する/);
    return phone.answer('OK');
  };
  assert.equal(await send(), '相談が送信されました');

  await setState(service, { answer: true });
  await phone.press('カルテ');
  await phone.press(/^相談履歴/);
  await phone.press(/医師からの回答があります$/);
  await phone.press('他の医師に相談する');
  const { reach } = phone;
  phone.reach = (url) => reach(url).replace('/uploads/0', '/uploads/gone');
  assert.match(await send(), /^添付した写真・動画を読み込めない/);
  phone.reach = reach;
  await phone.press(/^上記の内容で医師に相談する/);
  assert.equal(await phone.answer('OK'), '相談が送信されました');

  const sizes = (await sentTo(service, '/consultations')).map(
    (parts) => parts.find(({ size }) => size)?.size,
  );
  assert.equal(sizes.length, 2);
  assert.equal(sizes[1], sizes[0]);
  await signOut(phone);
});
