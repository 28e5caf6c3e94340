import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { PointerEventsCheckLevel, userEvent as events } from '@testing-library/user-event';
import { useEffect } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { PCRPatientInfo, TestHealthCheckAnswer } from '@/api/rails/checkPCR';
import { navigationRef, openRoute } from '@/app/navigation';
import { AuthContext } from '@/app/stores/auth';
import { CheckPCRProvider, useCheckPCRDispatch } from '@/app/stores/checkPCR';
import { PatientProvider } from '@/app/stores/patients';
import { setLookup } from '@/i18n/IMLocalized';
import { AlertHost } from '@/platform/alert';
import { device } from '@/platform/device';
import { localService } from '@/service/localService';
import PCRCheck from '.';

const service = localService();
// These taps don't wait until a new card takes them.
const user = events.setup({ pointerEventsCheck: PointerEventsCheckLevel.Never });
const Stack = createStackNavigator<Record<string, object | undefined>>();

beforeAll(() => {
  device.localeTag = 'ja-JP';
  setLookup(false);
});

/** Taps the last one, which stands on the newest card or screen. */
const tap = async (name: string | RegExp) => user.click((await screen.findAllByLabelText(name)).at(-1)!);
const button = (name: string) => screen.findByRole<HTMLButtonElement>('button', { name });

let choose: (id: number, details?: Partial<PCRPatientInfo>) => void;

async function openTests() {
  const { token } = await service.signIn();
  const Taro = () => {
    const dispatch = useCheckPCRDispatch();
    useEffect(() => {
      const taro = {
        last_name: '山田',
        first_name: '太郎',
        date_of_birth: '1986-07-22',
        postal_code: '1540024',
      };
      choose = (id, details) =>
        dispatch({ type: 'UPDATE_PATIENT_INFO', selectedPatientInfo: { id, ...taro, ...details } });
      choose(101);
    }, [dispatch]);
    return <PCRCheck />;
  };
  render(
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <CheckPCRProvider>
        <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
          <PatientProvider>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
                <Stack.Screen name="PCRCheck" component={Taro} />
              </Stack.Navigator>
            </NavigationContainer>
          </PatientProvider>
          <AlertHost />
        </SafeAreaInsetsContext>
      </CheckPCRProvider>
    </AuthContext>,
  );
}

const answerOnce = (path: string, body: object) => service.fail({ path, times: 1, status: 200, body });

const slot = {
  scheduleSectionId: 5,
  venueName: '駅前検査センター',
  startTime: '2099-03-05T09:30:00+09:00',
  title: '',
};

test('nothing is booked on unknown ground: not without the list, nor without the texts to agree to', async () => {
  await answerOnce('/test_records', { status: 0, message: '' });
  await openTests();
  await button('再読み込み');
  expect(screen.queryByLabelText('検査予約')).toBeNull();
  await tap('再読み込み');
  await button('検査予約');

  act(() =>
    openRoute('PCRCheck/ConfirmationOfReservation', {
      ...slot,
      freeInputArea: true,
      freeInputAreaTitle: 'ご来場の方法',
    }),
  );
  await user.type(await screen.findByLabelText('ご来場の方法'), ' 電車 ');
  await answerOnce('/test_consents', { status: 0, message: '' });
  await tap('同意書確認');
  await button('再読み込み');
  expect((await button('同意する')).disabled).toBe(true);
  await tap('再読み込み');
  await user.type(await screen.findByLabelText('氏名'), '山田 太郎');
  await tap('同意する');

  await tap('予約する');
  expect(await screen.findByText('この時間帯は満員です。別の時間帯をお選びください。')).toBeTruthy();
  await user.click(await button('閉じる'));
  // An answer that doesn't say so leaves it open.
  await answerOnce('/test_reservations', { message: 'Service busy' });
  await tap('予約する');
  await screen.findByRole('alertdialog', { name: '送信の結果を確認できません' });
  await user.click(await button('OK'));
  await answerOnce('/test_reservations', { status: 1, message: '' });
  await tap('予約する');
  expect(await screen.findByText('予約が完了しました')).toBeTruthy();
  await user.click(await button('新型コロナ検査トップへ'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('NewCoronaInspection'));
  const [, sent] = await service.requests('/test_reservations');
  expect(sent?.body).toEqual({
    test_reservation: {
      patient_id: 101,
      test_schedule_section_id: 5,
      free_input_text: '電車',
      patient_name: '山田 太郎',
      parent_name: '',
    },
  });
});

test('a member without a list of tests gets none of the member before', async () => {
  await openTests();
  await screen.findByText(/陰性/);
  await answerOnce('/test_records', { status: 1, result: { test_records: null } });
  act(() => choose(102));
  await button('検査予約');
  expect(screen.queryByText(/陰性/)).toBeNull();
});

test("a member's phone number on record may have hyphens", async () => {
  await openTests();
  const address = { address_1: '東京都世田谷区三軒茶屋', address_2: '2丁目11番8号' };
  act(() => choose(101, { ...address, contact_no: '090-1234-5678' }));
  act(() => openRoute('PCRCheck/RegisterPCR', { gender: [{ label: '男性', value: '0' }] }));
  await tap('この内容で保存する');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('NewCoronaInspection'));
});

test('a booked test is moved by one touch, once the new time has been in sight', async () => {
  await openTests();
  act(() => openRoute('PCRCheck/ConfirmationOfReservation', { ...slot, testReservationId: 1 }));
  const move = await screen.findByLabelText<HTMLButtonElement>('予約する');
  expect(move.disabled).toBe(true);
  // Nothing is written that a reload would lose.
  expect(window.dispatchEvent(new Event('beforeunload', { cancelable: true }))).toBe(true);
  await waitFor(() => expect(move.disabled).toBe(false));
});

test('the check sends what its cards show, and waits while one of them is being changed', async () => {
  await openTests();
  await button('検査予約');
  act(() => openRoute('PCRCheck/QuestionTestPCR', { test_record_id: 812 }));
  await tap('せき');
  await user.type(await screen.findByLabelText('その他コメントはこちら'), '昨夜から');
  await tap('OK');
  await tap('編集');
  await user.clear(screen.getByLabelText('その他コメントはこちら'));
  await user.click(screen.getAllByLabelText('OK')[0]!);
  await screen.findByText('症状はいつから何日間続いていますか？');
  await tap('OK');
  for (const option of ['良くなっている', 'いいえ']) {
    await tap(option);
    await tap('OK');
  }
  await screen.findByText('今日の体温を選択してください。');
  await tap('OK');
  for (const option of ['いいえ', '3回以上接種した']) {
    await tap(option);
    await tap('OK');
  }
  await screen.findByText('最後に接種したのはいつですか？');
  await tap('OK');
  for (const option of ['いいえ', 'ない', '高血圧']) {
    await tap(option);
    await tap('OK');
  }
  await user.type(await screen.findByLabelText('コメントはこちら'), 'なし');
  const submit = await button('この内容で記録する');
  expect(submit.disabled).toBe(false);
  await tap('編集');
  await tap('糖尿病');
  expect(submit.disabled).toBe(true);
  // The only one in sight: the next question waits, too.
  await user.click(screen.getByRole('button', { name: 'OK' }));
  await user.click(submit);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('NewCoronaInspection'));

  const [request] = await service.requests('/submit_test_health_checks');
  const sent = request?.body as { test_health_check_answers_attributes: TestHealthCheckAnswer[] };
  expect(
    sent.test_health_check_answers_attributes.map(({ question_id, question_number, ...answer }) => [
      question_id,
      answer,
    ]),
  ).toEqual([
    [1, { answer_id: [3] }],
    [
      2,
      {
        answer_id: [117],
        number_of_day: 1,
        select_date: expect.stringMatching(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/),
      },
    ],
    [3, { answer_id: [81] }],
    [4, { answer_id: [84] }],
    [6, { answer_id: [88] }],
    [7, { answer_id: [97] }],
    [9, { answer_id: [104] }],
    [10, { answer_id: [117], select_date: expect.stringMatching(/T\d\d:\d\d:\d\d[+-]\d\d:\d\d$/) }],
    [11, { answer_id: [105] }],
    [13, { answer_id: [107] }],
    [15, { answer_id: [110, 111] }],
    [16, { answer_id: [118], additional_comment: 'なし' }],
  ]);
});
