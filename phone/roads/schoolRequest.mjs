// A daughter's teacher is asked for a talk, in one window from the first step to the last word.
import assert from 'node:assert/strict';
import { demoToken } from '../parameters.ts';
import { sentTo, signIn, walk } from '../walk.mjs';

await walk(async (phone, service) => {
  const headers = { 'X-USER-TOKEN': await demoToken(service) };
  const body = new FormData();
  // A school that takes requests
  body.append('patient[company_id]', '21');
  await fetch(`${service.url}/v9/patients/102`, { method: 'PUT', headers, body });

  await signIn(phone);
  await phone.answerReason('戻る');
  await phone.press(/^学校の先生に相談したい/);
  await phone.press('山田 花子');
  await phone.press('選択する');
  await phone.press('石川 由紀');
  await phone.press('選択する');
  await phone.type(/^先生に伝えたいこと/, '席について');
  await phone.press('キャンセル');
  await phone.press('やめる');
  await phone.press('OK');
  await phone.press('次へ');
  await phone.press('はい');
  await phone.see('送信しました');
  await phone.press('OK');
  await phone.press('プロフィール');

  const [{ content }] = await sentTo(service, '/consultation_requests');
  assert.equal(content, '席について');
});
