// The app ends while the camera is open, as on phones short of memory: Android's next start says how a photo gets there
// nonetheless. Whoever comes back from the camera with a photo hears nothing of it.
import assert from 'node:assert/strict';
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  await signIn(phone);
  await phone.answerReason('戻る');
  const openCamera = async () => {
    await phone.press('相談する');
    await phone.press('山田 太郎');
    await phone.press('症状を自由に書いて相談する');
    await phone.press('写真・動画を追加');
    await phone.press('カメラ');
    await phone.answerReason('続ける');
    while (!phone.isPicking) await new Promise((resolve) => setTimeout(resolve, 5));
  };
  const reopen = () => {
    phone.close();
    phone.open();
  };

  await openCamera();
  reopen();
  if (phone.system === 'android') assert.match(await phone.answer('OK'), /^カメラの使用中に/);

  await openCamera();
  // The photo is there.
  await phone.press('削除');
  reopen();
  await phone.press('プロフィール');
  await phone.see('ユーザー管理');
  // Nobody else would delete what was picked before.
  assert.deepEqual([...phone.files], []);
});
