// On a tablet that a company shares a colleague joins online care: the terms follow the password in its window.
import { signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  const post = async (path, body, headers) =>
    (await fetch(`${service.url}/v9${path}`, { method: 'POST', body: JSON.stringify(body), headers })).json();
  const login = { login: '+819033334444', password: 'Hikari12345' };
  const { result } = await post('/users/sign_in', login, { 'Content-Type': 'application/json' });
  const session = { 'X-USER-TOKEN': result.user.authentication_token };
  await post('/super_cities/subscribe_for_user?super_city_code=ASAHI-CITY', {}, session);

  await signIn(phone, '09033334444', 'Hikari12345');
  await phone.answerReason('戻る');
  await phone.press(/^オンライン診療/);
  for (let page = 0; page < 5; page++) await phone.press('次へ');
  await phone.press(/^渡辺 誠/);
  await phone.type('パスワードを入力してください。', 'Makoto12345');
  await phone.press('次へ');
  await phone.press('内容を確認し、オンライン診療受診を同意します。');
  await phone.press('この医療機関でのオンライン診療は常に同意とする');
  await phone.press('同意して進む');
  await phone.see('保険証情報');
});
