import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/records';
import { localService } from '@/service/localService';

const service = localService();
const miho = { login: '+819055557777', password: 'Miho12345' };
const tablet = { login: '+819033334444', password: 'Hikari12345' };

async function open(credentials: typeof miho) {
  await openApp({ auth: await service.signIn(credentials), defaultLanguage: 'ja' });
  await shows('HomeTab');
}

const noRecords = '相談の記録がありません。';

test('a history that did not load is no empty one', async () => {
  await service.fail({
    path: '/consultations',
    times: 9,
    status: 200,
    body: { status: 0, message: '混雑中' },
  });
  await open(miho);
  openRoute('MedicalRecord/ConsultationRecordList');
  await screen.findByRole('alertdialog', { name: '混雑中' });
  expect(screen.queryByText(noRecords)).toBeNull();
  // Else it waits for the next test.
  await press('OK');
});

test("a shared tablet shows nobody's consultations until a member is chosen", async () => {
  await open(tablet);
  const before = (await service.requests('/consultations')).length;
  openRoute('MedicalRecord/ConsultationRecordList');
  await screen.findByText(noRecords);
  expect(await service.requests('/consultations')).toHaveLength(before);
});

test('a consultation opens as what it is, whatever led there: with its answer, or where it waits', async () => {
  await open(miho);
  openRoute('MedicalRecord/ConsultationRecord', { id: 621 });
  await shows('ConsultationWaitRecordScreen');
  await screen.findByText('医師の回答待ちです。');
  openRoute('MedicalRecord/ConsultationWaitRecordScreen', { id: 620 });
  await shows('ConsultationRecord');
  await screen.findByText('医師のコメント');
});

test('a partner hospital becomes a family doctor, once the server has taken it', async () => {
  await open(miho);
  openRoute('MedicalRecord/ConsultationRecord', { id: 620 });
  await service.fail({ path: '/private_doctors', method: 'POST', times: 1, status: 404, body: {} });
  await press(/三軒茶屋ひなた内科を受診する/);
  await press('同意して進む');
  await press('OK');
  await press('同意して進む');
  await shows('FamilyDoctorDetail');
  const sent = (await service.requests('/601/private_doctors')).filter(({ method }) => method === 'POST');
  expect(sent).toHaveLength(2);
});

test('an after-check that the server refuses keeps its answers', async () => {
  await open(miho);
  openRoute('MedicalRecord/AfterCheckQuestion', { consultationId: 620 });
  for (const answer of [
    '体調不良が軽減した',
    '行ってない',
    'はい',
    '買っていない',
    '不安が減った',
    '分かりやすかった',
  ]) {
    fireEvent.click(await screen.findByRole('radio', { name: answer }));
    await press('OK');
  }
  await service.fail({
    path: '/consultation_activities',
    times: 1,
    status: 200,
    body: { status: 0, message: '受付時間外' },
  });
  await press('この内容で送信する');
  const refusal = await screen.findByRole('alertdialog', { name: '受付時間外' });
  fireEvent.click(within(refusal).getByRole('button'));
  await press('この内容で送信する');
  await waitFor(async () => expect(await service.requests('/consultation_activities')).toHaveLength(2));
  await screen.findByRole('alertdialog', { name: 'TAVRO' });
});

test("another member's after-check leaves the open consultation as it was", async () => {
  await open(miho);
  await press('相談する');
  await press('田中 蓮');
  await shows('DiseaseSelect');
  openRoute('MedicalRecord/ConsultationRecord', { id: 620 });
  await press(/^アフターチェック/);
  await screen.findByText('TAVROに相談後・・・');
  await press('back');
  await shows('ConsultationRecord');
  await press('back');
  await shows('DiseaseSelect');
  // In the list of members, and over the conditions
  expect(screen.getAllByText(/田中 蓮/)).toHaveLength(2);
});

test('a rating that counts from the start shows its stars', async () => {
  await open(miho);
  openRoute('MedicalRecord/DoctorFeedbackDetail', { consultationId: 620, doctor: null });
  expect((await screen.findByRole('radio', { name: '★5' })).getAttribute('aria-checked')).toBe('true');
});
