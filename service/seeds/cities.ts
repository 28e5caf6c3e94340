import type { SuperCityRecord } from '@/api/rails/patientModel';

export const cities = [
  { id: 1, display_name: 'みどり市', super_city_id: 51 },
  { id: 2, display_name: 'あさひ市', super_city_id: 52 },
];

type Offer = Omit<SuperCityRecord, 'id' | 'name' | 'super_city_consultation_hours'>;

/** Open at any hour, so that what it offers can be tried whenever somebody works on it. */
const allDay: SuperCityRecord['super_city_consultation_hours'] = [
  { day_type: 'weekdays', start_time: '00:00', end_time: '23:59' },
  { day_type: 'saturday', start_time: '00:00', end_time: '23:59' },
  { day_type: 'sunday', start_time: '00:00', end_time: '23:59' },
];

const superCity = (code: string, id: number, name: string, offer: Offer) => ({
  code,
  record: { id, name, min_age: 0, max_age: 120, super_city_consultation_hours: allDay, ...offer },
});

/** Municipal health services with the codes that residents join them by. */
export const superCities: { code: string; record: SuperCityRecord }[] = [
  superCity('MIDORI-CITY', 51, 'みどり市', { max_age: 74, is_private_doctor: true, is_online_medical: true }),
  superCity('ASAHI-CITY', 52, 'あさひ市', { is_online_medical: true, for_elderly: true }),
  superCity('NERUKA', 53, 'ネルカ市', { is_consultation: true, is_coupon: true, is_online_medical: true }),
];

export const superCityWith = (id: number | undefined) =>
  superCities.find(({ record }) => record.id === id)?.record ?? null;

export const superCityTerm = (name: string) =>
  `<h3>${name} 健康サービス利用規約</h3><p>本サービスは${name}にお住まいの方が利用できます。登録すると、氏名、生年月日、性別を${name}と共有することに同意したものとみなされます。</p><p>登録はいつでも解除できます。</p>`;

/** A resident as the municipal provider knows them. */
export interface Resident {
  uniq_id: string;
  cityId: number;
  first_name: string;
  last_name: string;
  email: string;
  gender: number;
  date_of_birth: string;
  /** Has agreed that the provider passes these data on to the app. */
  optedIn: boolean;
  accountId?: number;
}

export function seedResidents(): Resident[] {
  return [
    {
      uniq_id: 'midori-0001',
      cityId: 1,
      first_name: '翔',
      last_name: '佐々木',
      email: 'sho.sasaki@example.com',
      gender: 0,
      date_of_birth: '1995-02-14',
      optedIn: false,
    },
    {
      uniq_id: 'midori-0002',
      cityId: 1,
      first_name: '太郎',
      last_name: '山田',
      email: 'taro.yamada@example.com',
      gender: 0,
      date_of_birth: '1986-07-22',
      optedIn: false,
    },
    {
      uniq_id: 'midori-0003',
      cityId: 1,
      first_name: '由美',
      last_name: '高橋',
      email: 'yumi.takahashi@example.com',
      gender: 1,
      date_of_birth: '1979-09-30',
      optedIn: true,
      accountId: 3,
    },
    {
      uniq_id: 'asahi-0001',
      cityId: 2,
      first_name: '涼',
      last_name: '伊藤',
      email: '',
      gender: 2,
      date_of_birth: '2001-12-05',
      optedIn: false,
    },
  ];
}
