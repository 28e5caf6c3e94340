import type { PCRPatientInfo, TestConsent, TestRecord, TestVenue } from '@/api/rails/checkPCR';
import { daysAgo } from './time';

/** A test with what the server keeps of its booking. */
export interface PCRTest extends Omit<TestRecord, 'test_result_type' | 'test_venue_name'> {
  patientId: number;
  venueId: number;
  /** None for the tests of the past */
  slotId?: number;
  free_input_text?: string;
  /** When the laboratory answered */
  resultAt?: string;
}

export const statusNames: Record<number, string> = {
  1: '陽性',
  2: '陰性',
  3: '結果待ち',
  4: '受付前',
  5: '問診確認済',
  6: '受付済',
};

export const testType = 'PCR検査（だ液）';

export const venues: (TestVenue & { code: string })[] = [
  {
    code: 'EKIMAE01',
    id: 7,
    name: '駅前検査センター',
    free_input_area: true,
    free_input_area_title: 'ご来場の方法',
  },
  { code: 'KOUEN02', id: 8, name: '中央公園 検査会場', free_input_area: false },
];

/** What the test provider knows beyond the member's own record; 花子 has not been registered. */
export const seedPCRDetails = () =>
  new Map<number, Partial<PCRPatientInfo>>([
    [
      101,
      {
        postal_code: '1540024',
        address_1: '東京都世田谷区三軒茶屋',
        address_2: '2丁目11番8号',
        contact_no: '+819012345678',
        country_code: '+81',
        passport_number: 'TK1234567',
      },
    ],
  ]);

const pastTest = (id: number, status: number, days: number): PCRTest => ({
  test_record_id: id,
  patientId: 101,
  venueId: 7,
  test_result_type_id: status,
  test_type: testType,
  reservation_date: daysAgo(days).toISOString(),
  reservation_code: `EK${id}`,
  is_physical_condition_checked: true,
  patient_name: '山田 太郎',
  parent_name: '',
});

export const seedPCRTests = () => [pastTest(812, 3, 1), pastTest(811, 2, 45)];

const plain = { title_style: 'bold', link_style: '' };

export const testConsents: TestConsent[] = [
  {
    position: 1,
    position_order: 1,
    options: [
      {
        ...plain,
        title: '*検査の内容について\n',
        content:
          '鼻の奥、またはだ液から検体を採取し、新型コロナウイルスの有無を調べます。*の項目は必ずお読みください。\n',
      },
      {
        ...plain,
        title: '*結果について\n',
        content: '検査の精度には限界があり、陰性でも感染を完全に否定するものではありません。',
      },
    ],
  },
  {
    position: 2,
    position_order: 1,
    options: [
      {
        title: '個人情報の取り扱い\n',
        content: '取り扱いの詳細は個人情報保護方針をご覧ください。',
        title_style: 'bold',
        link_style: 'underline',
        link_key: '個人情報保護方針',
        link: 'https://tavro.example/privacy',
      },
    ],
  },
  {
    position: 3,
    position_order: 1,
    options: [{ ...plain, content: '上記の氏名の者として、検査に同意します。' }],
  },
  {
    position: 4,
    position_order: 2,
    options: [
      { ...plain, title_style: 'normal', title: '検査当日は、', content: 'この画面をご提示ください。' },
    ],
  },
  {
    position: 4,
    position_order: 1,
    options: [
      {
        ...plain,
        title: '',
        content: '18歳未満の方は、保護者の方と一緒にお越しください。(20歳未満の方は保護者の同意が必要です。)',
        // Not every key is a pattern.
        link_key: '(20歳未満の方',
      },
    ],
  },
];
