import type { NotifyableType, UserNotification } from '@/api/rails/notifications';
import { hoursAgo } from './time';

export type Notice = UserNotification & { accountId: number };

const notice = (
  id: number,
  notifyable_type: NotifyableType,
  notifyable_id: number,
  title: string,
  days: number,
  given: Partial<Notice> = {},
): Notice => ({
  accountId: 1,
  id,
  notifyable_type,
  notifyable_id,
  title,
  created_at: hoursAgo(days * 24 + 2),
  is_read: false,
  is_lock: false,
  is_deleted: false,
  has_attachment_flag: false,
  ...given,
});

const checkup =
  '今年の健診の予約が始まりました。\n=====\n日時 &amp; 場所: 市民ホール 2階\n予約はこちら https://kenshin.example/yoyaku?year=1&region=2 から';

const monthly = [
  '寒暖差の大きい季節です。ご家族の体温を記録してみませんか。',
  '手洗いとうがいで、かぜを予防しましょう。',
  '水分をこまめにとりましょう。',
  '睡眠は足りていますか。寝る前の画面はひかえめに。',
];

/** What a school and a doctor write to the family of a pupil, a city to one that lives there, a doctor to an employee */
const families = [
  { accountId: 5, notices: [notice(821, 'Consultation', 501, '医師から回答が届きました', 0)] },
  {
    accountId: 6,
    notices: [
      notice(801, 'Consultation', 620, '医師から回答が届きました', 0),
      notice(802, 'AttendBodyTemperatureBot', 66, '健康観察のお願い', 1),
      notice(803, 'Coupon', 34, 'クーポンのお知らせ', 1),
      notice(804, 'QuestionnaireRequestNotification', 314, 'アンケートのお願い', 2),
      notice(805, 'TemperatureDocument', 81, '保護者会のお知らせ', 3, { has_attachment_flag: true }),
      notice(806, 'MentalCheckNotification', 67, 'こころの健康観察のお願い', 4),
    ],
  },
  {
    accountId: 7,
    notices: [
      notice(811, 'SuperCityNotification', 82, 'オンライン診療のご案内', 0),
      notice(812, 'PrivateDoctorNotification', 83, '休診日のお知らせ', 2),
      notice(813, 'MentalCheckNotification', 68, 'こころの健康観察のお願い', 4),
    ],
  },
];

/** The newest of the demo account. The sample of a new kind goes here. */
const samples = () => [
  notice(901, 'CustomNotification', 71, '健診のご案内 &amp; 予約', 0, { notification_text: checkup }),
  notice(902, 'TemperatureDocument', 81, '保護者会のお知らせ', 1, { has_attachment_flag: true }),
  notice(903, 'StressCheck', 61, '面談のご案内', 2),
  notice(904, 'AttendStressCheck', 62, 'ストレスチェックのお願い', 3),
  notice(905, 'Coupon', 34, 'クーポンのお知らせ', 4),
  notice(906, 'Coupon_Used', 35, 'クーポン利用のお知らせ', 5),
  notice(907, 'MentalCheckNotification', 63, 'こころの健康観察のお願い', 6),
  notice(908, 'SpecialTerm', 64, '特別規約のお知らせ', 7),
  notice(909, 'UserReferral', 65, '紹介ポイントのお知らせ', 8),
  notice(910, 'CompaniesUser', 21, '所属のお知らせ', 9, { is_read: true, is_lock: true }),
  notice(911, 'ConsultationActivity', 601, 'アフターチェックのお願い', 10),
];

/** Newest first. The demo account has 45: the walks turn their pages. */
export const seedNotices = (): Notice[] => [
  ...families.flatMap(({ accountId, notices }) => notices.map((one) => ({ ...one, accountId }))),
  ...samples(),
  ...Array.from({ length: 45 - samples().length }, (_, index) =>
    notice(950 + index, 'CustomNotification', 72 + index, monthly[index % monthly.length]!, 20 + 30 * index, {
      notification_text: 'Tavroは、ご家族の毎日の健康を応援しています。',
      is_read: true,
    }),
  ),
  notice(990, 'CustomNotification', 70, 'Tavroへようこそ', 1200, {
    notification_text: '気になる症状は、いつでも医師にご相談ください。',
    is_read: true,
    is_deleted: true,
  }),
];

export const documentNotices: Record<number, { message: string; attached_files: object[] }> = {
  81: {
    message:
      '来月の保護者会の案内と、会場の地図をお送りします。\n出欠は https://midori-gakuen.example/pta まで。',
    attached_files: [
      { file_name: '案内.pdf', file_path: '/pictures/guide.pdf' },
      { file_name: '会場.png', file_path: '/pictures/home.png' },
    ],
  },
  82: { message: 'あさひ市にお住まいの方は、オンライン診療をご利用いただけます。', attached_files: [] },
  83: { message: '今月の第3木曜日は休診いたします。', attached_files: [] },
};

const schoolObservation = (company_name: string) => ({
  company_name,
  title: 'こころの健康観察のお願い',
  message: 'お子さまと一緒にお答えください。3分ほどで終わります。',
});

export const mentalCheckRequests: Record<number, object> = {
  67: schoolObservation('みどり学園小学校'),
  68: schoolObservation('あさひ中学校'),
  63: {
    company_name: '株式会社ひかり製作所',
    title: 'こころの健康観察のお願い',
    message: '毎月の健康観察です。3分ほどで終わります。',
  },
};

export const specialTerms: Record<number, object> = {
  64: {
    term_content:
      '<h3>特別規約</h3><p>健康づくり応援プログラムに参加される方は、次の規約をお読みください。</p><ul><li>参加は無料です。</li><li>いつでもやめられます。</li></ul>',
  },
};

const stores = [
  {
    name: 'みどり薬局 三軒茶屋店',
    mobile_number: '03-5550-0101',
    address: '東京都世田谷区三軒茶屋1丁目2番3号',
    business_hours: '9:00〜21:00',
    description: '年中無休',
  },
  {
    name: 'すみれ薬局',
    mobile_number: '03-5550-0202',
    address: '東京都世田谷区太子堂4丁目5番6号',
    business_hours: '10:00〜19:00',
    description: '日曜定休',
  },
];

export const couponNotices: Record<number, object> = {
  34: { coupon: { discount_amount: 500 }, drug_store_coupons: stores },
  35: { coupon: { discount_amount: 300, drug_store_coupon: { name: 'みどり薬局' } } },
};
