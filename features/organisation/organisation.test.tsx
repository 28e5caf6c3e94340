import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import type { ActivityGroup } from '@/api/rails/patients';
import { affiliationFields, withAffiliation } from '@/app/affiliationFields';
import { goBack, navigationRef, openRoute } from '@/app/navigation';
import { openApp, press, shows } from '@/app/shell/testApp';
import { useAuth, type Session } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { schoolDeptReducer, type SchoolDeptAction } from '@/app/stores/schoolDept';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { media } from '@/platform/media';
import { localService } from '@/service/localService';

beforeAll(() => void jest.replaceProperty(device, 'localeTag', 'ja-JP'));

const service = localService();

interface Stores {
  auth: ReturnType<typeof useAuth>;
  patients: ReturnType<typeof usePatients>['state'];
}
let stores: Stores;

function Probe() {
  const auth = useAuth();
  const patients = usePatients().state;
  useEffect(() => {
    stores = { auth, patients };
  });
  return null;
}

async function signIn(session: Partial<Session> = {}) {
  await openApp({}, <Probe />);
  await waitFor(() => expect(stores.auth.state.initialized).toBe(true));
  stores.auth.dispatch({ type: 'LOG_IN', ...(await service.signIn()), ...session });
  await waitFor(() => expect(stores.patients.patients).toHaveLength(2));
}

const pick = async (name: string) => fireEvent.click(await screen.findByRole('radio', { name }));

test("after a sign-up, the system's way back leads home, not into the form of the sign-up", async () => {
  await signIn({ fromAuthFlow: true, flagAuthIsProcessing: true, companyType: 'company' });
  await screen.findByRole('textbox', { name: '企業コード' });
  goBack();
  await shows('HomeTab');
  expect(navigationRef.canGoBack()).toBe(false);
});

test('joins a company in a department of the third level, after a refusal', async () => {
  await signIn();
  const lines = [
    { id: 1113, name: '検査係' },
    { id: 112, name: '組立係' },
  ];
  const c_departments = [
    { id: 111, name: '製造部', sub_departments: [{ id: 1111, name: '第一製造課', sub_departments: lines }] },
    { id: 113, name: '総務部', sub_departments: [] },
  ];
  openRoute('DesignationSelectScreen', {
    data: { designation: { status: 1, c_departments }, code: 'HIKARI01' },
  });
  await press('製造部');
  await press('第一製造課');
  await pick('検査係');

  await service.fail({
    path: '/connect_by_code',
    times: 1,
    status: 200,
    body: { status: 0, message: '受付を終了しました。' },
  });
  await press('所属を確定する');
  await screen.findByRole('alertdialog', { name: '受付を終了しました。' });
  await press('OK');
  await press('所属を確定する');
  await screen.findByRole('alertdialog', { name: '所属変更' });
  await press('OK');

  await shows('Status');
  const [, joined] = await service.requests('/connect_by_code');
  expect(joined?.body).toEqual({
    designation: '検査係',
    c_department_id: 1113,
    company_code: 'HIKARI01',
    uniq_code: '',
  });
  expect(stores.patients.patients[0]?.organization).toMatchObject({ departmentName: '検査係', status: 1 });
  goBack();
  await shows('HomeTab');
});

const football: ActivityGroup = { id: 2111, name: 'サッカー' };

test("a member's school shows what is on record, and a removed activity stays away", async () => {
  await signIn();
  const hanako = {
    ...stores.patients.patients[1],
    company_id: 21,
    company_name: 'みどり学園小学校',
    parent_department_id: 213,
    parent_department_name: '3年',
    c_department_id: 2132,
    sub_department_name: '2組',
    company_sub_department_detail: [football],
  };
  // Whoever turns back before the school is there has taken nothing away.
  await service.fail({ path: '/main_department_list', times: 1, status: 200, body: { status: 0 } });
  openRoute('Member/PatientAddModal', { member: hanako });
  await shows('PatientAddModal');
  openRoute('Member/SchoolDeptScreen');
  await press('戻る');
  await shows('PatientAddModal');

  openRoute('Member/SchoolDeptScreen');
  await screen.findByText('3年 2組');
  await screen.findByText(/必須選択項目：クラブ活動/);
  await press(/^サッカー/);
  const schoolRequests = () => service.requests('/main_department_list');
  const before = (await schoolRequests()).length;
  fireEvent.change(screen.getByRole('textbox', { name: '出席番号' }), { target: { value: '1a２2' } });
  await screen.findByDisplayValue('122');
  expect(await schoolRequests()).toHaveLength(before);

  await press('次へ');
  await screen.findByText('クラブ活動が選択されていません。');
  await press('OK');

  // Another grade, and back without one of its classes.
  await press(/^学年・クラス/);
  await press('4年');
  await shows('SelectClassGradeScreen');
  goBack();
  goBack();
  await shows('SchoolDeptScreen');
  await screen.findByText('3年 2組');

  // Another class, and one more look at the grades, which changes nothing.
  await press(/^学年・クラス/);
  await press('3年');
  await press('1組');
  await press(/^学年・クラス/);
  await shows('SelectClassScreen');
  await press('戻る');
  await screen.findByText('3年 1組');

  await press('教育機関の削除');
  await press('登録解除');
  await shows('PatientAddModal');
  await press('この内容で登録する');
  await press('OK');
  const [saved] = (await service.requests('/patients/102')).filter(({ method }) => method === 'PUT');
  expect(saved?.body).toContainEqual({ name: 'patient[company_id]', value: '0' });
});

test('who now refuses the camera that they allowed before can still type the code of another school', async () => {
  await signIn();
  await kv.set('cameraPermission', 'true');
  jest.spyOn(media, 'permission').mockResolvedValueOnce(false);
  openRoute('Member/PatientAddModal', { member: { ...stores.patients.patients[1], company_id: 21 } });
  await shows('PatientAddModal');
  openRoute('Member/SchoolDeptScreen');
  await press('教育機関の変更');
  await press('連携を解除し、新たに教育機関を登録する');
  await press('続ける');
  await screen.findByText('カメラのアクセスには端末の設定が必要です。');
  await press('続ける');
  await shows('SchoolQrModal');
});

const chosen = {
  schoolData: { company_id: 21, company_name: 'みどり学園小学校' },
  department: { dept_id: 213, dept_name: '3年' },
  subDepartment: { dept_id: 2132, dept_name: '2組' },
  activity: [football],
  tempPatient: { roll_number: '12', company_id: 11, c_department_id: 5, parent_department_id: 4 },
};

/** The same after another school was registered */
const afterAnother = (...actions: SchoolDeptAction[]) =>
  [{ type: 'REGISTER_SCHOOL', schoolData: { company_id: 22, company_name: '' } } as const, ...actions].reduce(
    schoolDeptReducer,
    chosen,
  );

test.each([
  ['chosen', chosen, { activity: '[0]=2111', company: '21', roll: '12', class: '2132', grade: '213' }],
  [
    'on record',
    { tempPatient: chosen.tempPatient },
    { activity: '[]=', company: '11', roll: '12', class: '5', grade: '4' },
  ],
  [
    'new, without the clubs of the former one',
    {
      ...schoolDeptReducer(
        { tempPatient: { id: 602, company_sub_department_detail: [football] } },
        { type: 'REGISTER_SCHOOL', schoolData: chosen.schoolData },
      ),
      department: chosen.department,
      subDepartment: chosen.subDepartment,
    },
    { activity: '[]=', company: '21', roll: '', class: '2132', grade: '213' },
  ],
  [
    'chosen before another one was left without a class',
    afterAnother({ type: 'LEAVE_SCHOOL' }),
    { activity: '[0]=2111', company: '21', roll: '12', class: '2132', grade: '213' },
  ],
  [
    'removed',
    { ...chosen, unlinkSchool: true },
    { activity: '[0]=', company: '0', roll: '', class: '0', grade: '0' },
  ],
  [
    'removed, though another one was registered before that',
    afterAnother({ type: 'UNLINK_SCHOOL', unlinkSchool: true }, { type: 'LEAVE_SCHOOL' }),
    { activity: '[]=', company: '0', roll: '', class: '0', grade: '0' },
  ],
])('the form of a member names the school that is %s', (_, state, expected) => {
  const fields = new Map(affiliationFields({ ...state, tempPatient: withAffiliation(state) }));
  const [activity] = [...fields].filter(([key]) => key.includes('company_sub_department_id'));
  expect({
    activity: activity?.join('=').replace('patient[company_sub_department_id]', ''),
    company: fields.get('patient[company_id]'),
    roll: fields.get('patient[roll_number]'),
    class: fields.get('patient[c_department_id]'),
    grade: fields.get('patient[parent_department_id]'),
  }).toEqual(expected);
});
