import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { changed } from '@/api/client/changes';
import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
import { localService } from '@/service/localService';
import { cutTranslation } from './translation';

const service = localService();

test.each([
  { what: 'a ruled line in the body', title: 'A', text: 'a===b\n=====\nc', cut: ['a', 'b\n=====\nc'] },
  { what: 'a separator in the title', title: 'A===B', text: 'a===b===c', cut: ['a===b', 'c'] },
  { what: 'a lost separator', title: 'A', text: 'a b', cut: undefined },
])('a translation is cut behind its title: $what', ({ title, text, cut }) => {
  expect(cutTranslation(text, title, '===')).toEqual(cut && { title: cut[0], body: cut[1] });
});

test('what went to the trash is told as no failure, though its status is none that other calls give', async () => {
  await service.fail({ path: '/user_notifications_multiple_delete', status: 200, body: { status: 200 } });
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Message/Inbox');
  await press('ゴミ箱 クーポンのお知らせ');
  await waitFor(async () =>
    expect(await service.requests('/user_notifications_multiple_delete')).toHaveLength(1),
  );
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test("on a shared tablet the offer of an interview is answered by its member's password alone", async () => {
  const auth = await service.signIn({ login: '+819033334444', password: 'Hikari12345' });
  const place = { ans_position: 1, que_position: 1, group_id: 1, group_question_id: 1, group_answer_id: 1 };
  const { data } = await tavroRailsApi.stressCheck.postStressCheck(auth.token, 502, {
    version: '1',
    stress_check_language: 'jp',
    ans_text: '',
    stress_check_answers_attributes: [{ ...place, ans_value: 4, ans_text: '' }],
  });
  const notice = { id: 1, title: '面談', notifyable_type: 'StressCheck', notifyable_id: data.results?.id };
  await service.fail({
    path: '/user_notifications',
    status: 200,
    body: { status: 1, results: [notice], total_notifications: 1 },
  });
  await openApp({ auth, defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Message/Inbox');
  const declineAs = async (name: RegExp) => {
    await press(/^面談/);
    await press('面談は希望しない');
    await press(name);
  };
  const enter = async (value: string) => {
    fireEvent.change(await screen.findByPlaceholderText(/^パスワード/), { target: { value } });
    await press('次へ');
  };
  const answers = () => service.requests('/user_answers');
  await declineAs(/^松本 恵/);
  await enter('Megumi12345');
  await screen.findByText('このご案内は、選択した方宛てではありません。');
  await press('OK');
  await declineAs(/^渡辺 誠/);
  await enter('Megumi12345');
  await screen.findByText(/^パスワードが間違っています/);
  expect(await answers()).toHaveLength(0);
  await press('OK');
  await enter('Makoto12345');
  await waitFor(async () =>
    expect(await service.requests('/user_notifications_multiple_read')).toHaveLength(1),
  );
  expect(await answers()).toHaveLength(1);
});

test('the offer of an interview is answered while another notice still goes to the trash', async () => {
  jest.spyOn(tavroRailsApi.notifications, 'moveTrashMessage').mockReturnValueOnce(new Promise(() => {}));
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Message/Inbox');
  await press(/^面談のご案内/);
  await screen.findByRole('alertdialog');
  await press('ゴミ箱 クーポンのお知らせ');
  await press('同意して申し込む');
  await screen.findByText('産業医面談の申し込みが完了しました。');
  await press('OK');
  await waitFor(async () =>
    expect(await service.requests('/user_notifications_multiple_read')).toHaveLength(1),
  );
});

test('a notice is read though the consultation that it is about is gone', async () => {
  const about = { notifyable_type: 'ConsultationActivity', notifyable_id: 601 };
  const results = [
    { id: 911, ...about, title: 'アフターチェックのお願い', created_at: '2026-01-05T09:00:00+09:00' },
  ];
  await service.fail({ path: '/user_notifications', status: 200, body: { status: 1, results } });
  await service.fail({
    path: '/consultations/601',
    status: 200,
    body: { status: 0, message: 'ありません。' },
  });
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Message/Inbox');
  await press(/^アフターチェックのお願い/);
  await screen.findByText('ありません。');
  await press('OK');
  await waitFor(async () =>
    expect(await service.requests('/user_notifications_multiple_read')).toHaveLength(1),
  );
});

test('a switch that the server did not take stands as it was; fields without a switch are kept', async () => {
  await openApp({ auth: { initialized: true, ...(await service.signIn()) } });
  await shows('HomeTab');
  openRoute('Message/Setting');
  const user = userEvent.setup();
  const reminder = await screen.findByRole('switch', { name: '体温チェックのリマインド' });
  const saved = async () =>
    (await service.requests('/notification_setting'))
      .filter(({ method }) => method === 'PUT')
      .map(({ body }) => (body as { setting: object }).setting);
  const loaded = {
    consultation_response: true,
    consultation_activity: true,
    body_temperature: true,
    campaign: true,
  };
  await waitFor(async () => expect(await saved()).toEqual([loaded]));
  await waitFor(() => expect(reminder.getAttribute('aria-disabled')).not.toBe('true'));

  await user.click(reminder);
  await waitFor(async () => expect((await saved()).at(-1)).toEqual({ ...loaded, body_temperature: false }));
  await waitFor(() => expect(reminder.getAttribute('aria-disabled')).not.toBe('true'));
  await service.fail({ path: '/notification_setting', method: 'PUT', times: 3, status: 500 });
  await user.click(reminder);
  await screen.findByRole('alertdialog');
  await waitFor(() => expect(reminder.getAttribute('aria-checked')).toBe('false'));
});

test('what was unticked stays out of the trash when the list is read anew', async () => {
  const notice = {
    id: 1,
    title: '記録',
    notifyable_type: 'CustomNotification',
    is_read: true,
    is_lock: false,
  };
  const body = { status: 1, results: [notice], total_notifications: 1 };
  await service.fail({ path: '/user_notifications', status: 200, body });
  await openApp({ auth: await service.signIn(), defaultLanguage: 'ja' });
  await shows('HomeTab');
  openRoute('Message/Inbox');
  await screen.findByRole('button', { name: /^記録/ });
  await press('ゴミ箱');
  const box = await screen.findByRole('checkbox', { checked: true });
  fireEvent.click(box);
  let read = Promise.resolve();
  act(() => void (read = changed('notice')));
  // What was just protected could still be thrown away.
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await act(() => read);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(box.getAttribute('aria-checked')).toBe('false');
});
