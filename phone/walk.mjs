// The Android build's main road, from the first screen to a consultation with a photo.
import assert from 'node:assert/strict';
import fs from 'node:fs';
import { startService } from '../service/startService.ts';
import { Phone } from './phone.mjs';

const folder = 'dist/phone/_expo/static/js/android';
const [bundle] = fs.readdirSync(folder);
const service = await startService({});
const phone = new Phone(`${folder}/${bundle}`, (url) => url.replace('http://10.0.2.2:4010', service.url));

await phone.press('ログイン');
await phone.type('電話番号', '09012345678');
await phone.press('次へ');
await phone.type('パスワード', 'Tavro12345');
await phone.press('ログイン');

// The home explains what it wants the position for.
await phone.answer('戻る');
await phone.press('プロフィール');
await phone.see('ユーザー管理');
phone.emit('hardwareBackPress');

await phone.press('相談する');
await phone.press('山田 太郎');
await phone.press('症状を自由に書いて相談する');
await phone.type('その他コメントはこちら', '昨夜から熱があります');
await phone.press('OK');
await phone.press('アップロード');
await phone.press('ギャラリー');
await phone.answer('続ける');
await phone.see('昨夜から熱があります');
await phone.press('OK');
await phone.press('スキップ');
await phone.press('この内容で相談する');
await phone.press('上記の内容で医師に相談する');
assert.equal(await phone.answer('OK'), '相談が送信されました');

const requests = await (await fetch(`${service.url}/dev/requests`)).json();
const sent = requests.find(({ method, path }) => method === 'POST' && path.endsWith('/consultations'));
assert.deepEqual(
  sent.body.filter(({ size }) => size).map(({ type }) => type),
  ['image/png'],
);
assert.deepEqual(phone.errors, []);
console.log('The phone signed in and posted a consultation with a photo.');
process.exit();
