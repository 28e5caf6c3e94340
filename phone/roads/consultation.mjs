// The main road: a question to a doctor, with a video and a photo.
import assert from 'node:assert/strict';
import { sentTo, signIn, signOut, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  await signIn(phone);
  // The home explains what it wants the position for.
  await phone.answerReason('戻る');
  await phone.press('プロフィール');
  await phone.see('ユーザー管理');
  await phone.goBack();

  await phone.press('相談する');
  await phone.press('山田 太郎');
  await phone.press('症状を自由に書いて相談する');
  await phone.press('写真・動画を追加');
  await phone.press('ビデオ');
  await phone.answerReason('続ける');
  await phone.type('その他コメントはこちら', '昨夜から熱があります');
  await phone.press('OK');
  await phone.press('アップロード');
  const gallery = await phone.press('ギャラリー');
  // Twice, before the phone has opened it
  if (phone.system === 'ios') await phone.touch(gallery, true);
  await phone.answerReason('続ける');
  await phone.see('昨夜から熱があります');
  await phone.press('OK');
  await phone.press('スキップ');
  await phone.press('この内容で相談する');
  await phone.press(/^上記の内容で医師に相談する/);
  assert.equal(await phone.answer('OK'), '相談が送信されました');

  const [sent] = await sentTo(service, '/consultations');
  assert.deepEqual(
    sent.filter(({ size }) => size).map(({ type }) => type),
    ['image/png', 'image/webm'],
  );
  await signOut(phone);
});
