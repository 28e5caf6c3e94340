import type { PatientRecord } from '@/api/rails/patientModel';
import { companies, companyWith, type Company } from './companies';
import { daysAgo } from './time';

/** A member of an account, as the server keeps it. */
export type Patient = Omit<PatientRecord, 'organization' | 'super_city'> &
  Required<Pick<PatientRecord, 'first_name' | 'last_name' | 'gender' | 'date_of_birth'>> & {
    /** The municipal service that the member has joined. */
    super_city_id?: number;
  };

/** The place of an account in its company. */
export interface Membership {
  designation: string;
  /** 1 asked for, 2 approved. */
  status: number;
  c_department: { id: number; name: string } | null;
}

export interface Account {
  id: number;
  /** The account owner first. */
  patients: [Patient, ...Patient[]];
  mobileNumber: string;
  email: string;
  /** Empty for those who sign in through an identity provider. */
  password: string;
  signsInThrough: 'password' | 'business' | 'city';
  /** Oldest first; their sum is the balance. */
  pointMoves: { at: Date; points: number; text: string }[];
  favouriteDoctors: Set<number>;
  isVelto: boolean;
  /** A tablet that the members of a company share. */
  isSharedTablet: boolean;
  /** On a shared tablet each member has a password, here by patient id. */
  memberPasswords: Record<number, string>;
  /** The municipal service that the account has joined. */
  super_city_id?: number;
  company?: Company;
  membership?: Membership;
}

export function newAccount(id: number, patients: Account['patients'], given: Partial<Account>): Account {
  return {
    id,
    patients,
    mobileNumber: '',
    email: '',
    password: '',
    signsInThrough: 'password',
    pointMoves: [],
    favouriteDoctors: new Set(),
    isVelto: false,
    isSharedTablet: false,
    memberPasswords: {},
    ...given,
  };
}

type Person = Pick<Patient, 'first_name' | 'last_name' | 'gender' | 'date_of_birth'>;

export function newPatient(id: number, given: Person & Partial<Patient>): Patient {
  return {
    id,
    relation_ship_id: 1,
    height: 0,
    weight: 0,
    prefecture_id: 13,
    p_illnesses: [],
    alcohols: [],
    patient_medicine: [],
    alergy: [],
    company_sub_department_detail: [],
    ...given,
  };
}

export function seedAccounts(): Account[] {
  const [hikari] = companies;
  const welcome = [{ at: daysAgo(60), points: 300, text: '新規登録ボーナス' }];
  const mobile_number = '+819012345678';
  const email = 'taro.yamada@example.com';
  const home = { postal_code: '1540024', address_1: '東京都世田谷区三軒茶屋', address_2: '2丁目11番8号' };
  const taro = newPatient(101, {
    first_name: '太郎',
    last_name: '山田',
    furi_first_name: 'たろう',
    furi_last_name: 'やまだ',
    gender: 0,
    date_of_birth: '1986-07-22',
    mobile_number,
    email,
    height: 172,
    weight: 68,
    profession_id: 1,
    sub_profession: { id: 12, name: '技術・開発' },
    alergy: [{ id: 3, name: 'スギ花粉' }],
    ...home,
  });
  const hanako = newPatient(102, {
    first_name: '花子',
    last_name: '山田',
    furi_first_name: 'はなこ',
    furi_last_name: 'やまだ',
    gender: 1,
    date_of_birth: '2018-04-09',
    relation_ship_id: 3,
    height: 122,
    weight: 23,
    profession_id: 5,
    alergy: [{ id: 8, name: '卵' }],
    ...home,
  });

  return [
    newAccount(1, [taro, hanako], {
      mobileNumber: mobile_number,
      email,
      password: 'Tavro12345',
      pointMoves: [
        { at: daysAgo(40), points: 1070, text: 'ポイント購入' },
        { at: daysAgo(38), points: -300, text: '相談料' },
        { at: daysAgo(9), points: -270, text: '指名相談料' },
      ],
      favouriteDoctors: new Set([51]),
    }),
    newAccount(
      2,
      [
        newPatient(201, {
          first_name: '健太',
          last_name: '佐藤',
          gender: 0,
          date_of_birth: '1990-05-18',
          email: 'kenta.sato@hikari.example',
        }),
      ],
      {
        email: 'kenta.sato@hikari.example',
        signsInThrough: 'business',
        pointMoves: welcome,
        company: hikari,
        membership: { designation: '第一製造課', status: 2, c_department: { id: 1111, name: '第一製造課' } },
      },
    ),
    newAccount(
      3,
      [
        newPatient(301, {
          first_name: '由美',
          last_name: '高橋',
          gender: 1,
          date_of_birth: '1979-09-30',
          email: 'yumi.takahashi@example.com',
          super_city_id: 51,
          super_city_consultation_available: true,
          super_city_online_medical_available: true,
        }),
      ],
      { super_city_id: 51, email: 'yumi.takahashi@example.com', signsInThrough: 'city', pointMoves: welcome },
    ),
    newAccount(
      4,
      [
        newPatient(401, {
          first_name: 'Alex',
          last_name: 'Morgan',
          gender: 2,
          date_of_birth: '1988-01-20',
          email: 'alex.morgan@velto.example',
        }),
      ],
      {
        email: 'alex.morgan@velto.example',
        signsInThrough: 'business',
        isVelto: true,
        company: companyWith(31),
        membership: { designation: '', status: 2, c_department: null },
      },
    ),
    newAccount(
      5,
      [
        newPatient(501, {
          last_name: '第一製造課',
          first_name: 'タブレット',
          gender: 2,
          date_of_birth: '1980-04-01',
          email: 'seizo1@hikari.example',
        }),
        newPatient(502, {
          last_name: '渡辺',
          first_name: '誠',
          gender: 0,
          date_of_birth: '1975-08-11',
          relation_ship_id: 9,
          email: 'makoto.watanabe@hikari.example',
        }),
        newPatient(503, {
          last_name: '松本',
          first_name: '恵',
          gender: 1,
          date_of_birth: '1994-03-27',
          relation_ship_id: 9,
        }),
      ],
      {
        mobileNumber: '+819033334444',
        email: 'seizo1@hikari.example',
        password: 'Hikari12345',
        pointMoves: [{ at: daysAgo(30), points: 3000, text: '企業からの付与' }],
        isSharedTablet: true,
        memberPasswords: { 501: 'Hikari12345', 502: 'Makoto12345', 503: 'Megumi12345' },
        company: hikari,
        membership: { designation: '第一製造課', status: 2, c_department: { id: 1111, name: '第一製造課' } },
      },
    ),
  ];
}
