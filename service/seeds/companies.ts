import type { CompanyDetail, ConsultationRequestSetting } from '@/api/rails/patientModel';
import type { OperationSetting } from '@/api/rails/schoolHealthCheck';

export interface Department {
  id: number;
  name: string;
  sub_departments?: Department[];
}

/** What pupils belong to beside their class. A group with children can't be joined itself. */
export interface ActivityGroup {
  id: number;
  name: string;
  children?: ActivityGroup[];
}

export interface Company {
  id: number;
  name: string;
  kind: 'company' | 'school';
  company_code: string;
  /** What its QR code reads. */
  qrCode: string;
  /** Its e-mail domain and the provider that signs its people in. */
  domain: string;
  provider: 'google' | 'microsoft';
  departments: Department[];
  activities?: ActivityGroup[];
  /** The topmost group of which each pupil joins one. */
  compulsoryActivity?: string;
  /** What the record of each member says about it. */
  detail?: CompanyDetail;
  requests?: ConsultationRequestSetting;
  /** When its daily checks are open; without an entry it has none. */
  checks?: Omit<OperationSetting, 'company_id'>;
  /** Looks after people who are ill at home. */
  hasHomeCare?: boolean;
}

const department = (id: number, name: string, ...parts: string[]): Department => ({
  id,
  name,
  sub_departments: parts.length
    ? parts.map((part, place) => ({ id: id * 10 + place + 1, name: part }))
    : undefined,
});

export const companies: Company[] = [
  {
    id: 11,
    name: '株式会社ひかり製作所',
    kind: 'company',
    company_code: 'HIKARI01',
    qrCode: 'TAVRO-HIKARI-01',
    domain: 'hikari.example',
    provider: 'google',
    departments: [
      department(111, '製造部', '第一製造課', '第二製造課', '品質管理課'),
      department(112, '営業部', '東日本営業課', '西日本営業課'),
      department(113, '総務部'),
    ],
  },
  {
    id: 21,
    name: 'みどり学園小学校',
    kind: 'school',
    company_code: 'MIDORI21',
    qrCode: 'TAVRO-MIDORI-21',
    domain: 'midori-gakuen.example',
    provider: 'microsoft',
    departments: [1, 2, 3, 4, 5, 6].map((year) => department(210 + year, `${year}年`, '1組', '2組')),
    activities: [
      {
        id: 2101,
        name: 'クラブ活動',
        children: [
          {
            id: 2110,
            name: '運動',
            children: [
              { id: 2111, name: 'サッカー' },
              { id: 2112, name: 'バスケットボール' },
            ],
          },
          { id: 2120, name: '合唱' },
        ],
      },
      { id: 2102, name: 'たんぽぽ学級' },
    ],
    compulsoryActivity: 'クラブ活動',
    detail: {
      is_consultation_request: true,
      is_ruby_health_check: true,
      neruka_towara_setting: { is_neruka: true, neruka_code: 'NERUKA' },
    },
    requests: {
      teacher_exchange_flag: true,
      teacher_consult_flag: true,
      doctor_consult_flag: true,
      // Limited to the days and hours of an empty list: never.
      doctor_consult_time_flag: true,
      doctor_consult_days: '',
      consultation_request_teachers: [
        { id: 2191, name: '青木 直樹' },
        { id: 2192, name: '石川 由紀' },
      ],
    },
    checks: {
      can_use_health_check: true,
      can_use_heart_and_health: true,
      can_set_active_operation_hours: true,
      operation_start_at: '06:00',
      operation_finish_at: '09:00',
    },
  },
  {
    id: 31,
    name: 'Velto',
    kind: 'company',
    company_code: 'VELTO31',
    qrCode: 'TAVRO-VELTO-31',
    domain: 'velto.example',
    provider: 'microsoft',
    departments: [department(311, 'Members')],
  },
  {
    id: 41,
    name: 'あおぞら保健センター',
    kind: 'company',
    company_code: 'AOZORA41',
    qrCode: 'TAVRO-AOZORA-41',
    domain: 'aozora.example',
    provider: 'google',
    departments: [department(411, '地域支援課')],
    hasHomeCare: true,
  },
];

export const companyOf = (email: string) => companies.find(({ domain }) => domain === email.split('@')[1]);

export const companyWith = (id: number | string | undefined) =>
  companies.find((one) => one.id === Number(id));

/** How records of accounts and members name a company: by its code and its type, 3 for a school. */
export const companyKind = ({ company_code, kind }: Company) => ({
  company_code,
  company_type_id: kind === 'school' ? 3 : 1,
});

export const allActivities = (list: ActivityGroup[]): ActivityGroup[] =>
  list.flatMap((one) => [one, ...allActivities(one.children ?? [])]);

/** People whom the business providers know. Those without an account sign up on their first visit. */
export const staff = [
  { name: '佐藤 健太', email: 'kenta.sato@hikari.example' },
  { name: '鈴木 彩', email: 'aya.suzuki@hikari.example' },
  { name: '小林 直子', email: 'naoko.kobayashi@midori-gakuen.example' },
  { name: 'Alex Morgan', email: 'alex.morgan@velto.example' },
  { name: 'Jamie Lee', email: 'jamie.lee@velto.example' },
];
