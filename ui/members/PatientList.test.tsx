import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import dayjs from 'dayjs';
import type { PatientModel } from '@/api/rails/patientModel';
import { AuthContext } from '@/app/stores/auth';
import { CheckPCRProvider } from '@/app/stores/checkPCR';
import type { DiseaseType } from '@/app/stores/consultation';
import { PatientContext } from '@/app/stores/patients';
import { AlertHost } from '@/platform/alert';
import { localService } from '@/service/localService';
import { PatientList } from './PatientList';

const service = localService();
const onSelect = jest.fn();

const makoto: PatientModel = {
  id: 502,
  last_name: '渡辺',
  first_name: '誠',
  email: 'makoto.watanabe@hikari.example',
};
const sharedTablet: PatientModel = {
  id: 501,
  last_name: '第一製造課',
  first_name: 'タブレット',
  organization: { company_ipad_user: true },
};

async function openList(diseaseType: DiseaseType, patients: PatientModel[]) {
  const { token } = await service.signIn({ login: '+819033334444', password: 'Hikari12345' });
  render(
    <AuthContext value={{ state: { initialized: true, token }, dispatch: () => {} }}>
      <PatientContext value={{ state: { patients }, dispatch: () => {} }}>
        <CheckPCRProvider>
          <PatientList
            title="ユーザー選択"
            description="選択してください。"
            diseaseType={diseaseType}
            onSelect={onSelect}
          />
        </CheckPCRProvider>
        <AlertHost />
      </PatientContext>
    </AuthContext>,
  );
}

const button = (name: string) => screen.findByRole('button', { name });

beforeEach(() => onSelect.mockClear());

test("the password comes before the member's PCR record, and the record before the choice", async () => {
  const user = userEvent.setup();
  await openList('PCRCheck', [sharedTablet, makoto]);
  await user.click(await button('渡辺 誠'));

  await user.click(await screen.findByText('パスワードをお忘れの方'));
  expect(await screen.findByText(/^ma\.\.\.@hikari\.example にパスワード/)).toBeTruthy();
  await user.click(await button('はい'));
  await user.click(await button('OK'));
  const [reset] = await service.requests('/users/password');
  expect(reset?.body).toEqual({ patient_id: 502, mobile_number: '', is_admin: false });
  expect(await service.requests('/get_patient_information')).toEqual([]);

  await user.type(screen.getByPlaceholderText('パスワードを入力してください。'), 'Makoto12345');
  await user.click(await button('次へ'));
  await waitFor(() => expect(onSelect).toHaveBeenCalledWith(makoto));
  const paths = (await service.requests()).map(({ path }) => path);
  expect(paths.slice(-2)).toEqual([
    expect.stringContaining('502/password_verification'),
    expect.stringContaining('get_patient_information'),
  ]);
});

test('whoever cancels while their password is being checked has chosen nobody', async () => {
  const user = userEvent.setup();
  await openList('Consultation', [sharedTablet, makoto]);
  await user.click(await button('渡辺 誠'));
  await user.type(screen.getByPlaceholderText('パスワードを入力してください。'), 'Makoto12345');
  fireEvent.click(await button('次へ'));
  fireEvent.click(await button('キャンセル'));
  // The keyboard goes on where it was.
  expect(document.activeElement).toBe(await button('渡辺 誠'));
  await waitFor(async () => expect(await service.requests('/password_verification')).toHaveLength(1));
  await user.click(await button('渡辺 誠'));
  await button('次へ');
  expect(onSelect).not.toHaveBeenCalled();
});

test('nobody goes on to the PCR tests of the member before when the chosen one is refused', async () => {
  const user = userEvent.setup();
  const body = { status: 0, message: 'ただいまご利用いただけません。' };
  await service.fail({ path: '/get_patient_information', times: 1, status: 200, body });
  await openList('PCRCheck', [makoto]);
  await user.click(await button('渡辺 誠'));
  expect(await screen.findByText(body.message)).toBeTruthy();
  await user.click(await button('OK'));
  expect(onSelect).not.toHaveBeenCalled();
});

test.each<[DiseaseType, string, object, string[]]>([
  [
    'StudentCheck',
    '/health_check_answers/status',
    {
      last_answered_at: [
        { patient_id: 1, last_answered_at: dayjs().format() },
        { patient_id: 2, last_answered_at: dayjs().subtract(1, 'day').format() },
      ],
    },
    [`山田 太郎${dayjs().format('HH:mm')} 連絡済`, '山田 花子未連絡', '山田 次郎未連絡'],
  ],
  [
    'StudentCheck',
    '/health_check_answers/status',
    { status: 0, message: 'ただいま混み合っています。' },
    ['山田 太郎', '山田 花子', '山田 次郎'],
  ],
  // Nobody has answered yet.
  [
    'StudentCheck',
    '/health_check_answers/status',
    {},
    ['山田 太郎未連絡', '山田 花子未連絡', '山田 次郎未連絡'],
  ],
  [
    'CouponList',
    '/coupon_status_patient_list',
    {
      status: 1,
      result: {
        patients: [
          { id: 1, coupon_unuse: 2, coupon_used: 0, coupon_expired: 1 },
          { id: 2, coupon_unuse: 0, coupon_used: 0, coupon_expired: 0 },
        ],
      },
    },
    [
      '山田 太郎未使用：2 / 使用済み：0 / 期限切れ：1',
      '山田 花子クーポンはありません',
      '山田 次郎クーポンはありません',
    ],
  ],
])('in the flow %s the rows tell what concerns it', async (flow, path, body, rows) => {
  await service.fail({ path, status: 200, body });
  await openList(flow, [
    { id: 1, last_name: '山田', first_name: '太郎' },
    { id: 2, last_name: '山田', first_name: '花子' },
    { id: 3, last_name: '山田', first_name: '次郎' },
  ]);
  await waitFor(() =>
    expect(screen.queryAllByRole('button').map(({ textContent }) => textContent)).toEqual(rows),
  );
});
