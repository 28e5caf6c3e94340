export const cities = [
  { id: 1, display_name: 'みどり市', super_city_id: 51 },
  { id: 2, display_name: 'あさひ市', super_city_id: 52 },
];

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
