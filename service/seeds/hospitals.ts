import type { DrugstoreRecord, HospitalRecord } from '@/api/rails/hospitals';

/** Where people try the app: around the demo family's home, and around the main station. */
const sangenjaya = { lat: 35.6437, lng: 139.6699 };
const tokyoStation = { lat: 35.6812, lng: 139.7671 };

type Place = [from: typeof sangenjaya, north: number, east: number];

/** A place by its distance in metres. */
const at = ([{ lat, lng }, north, east]: Place) => ({ lat: lat + north / 111_000, lng: lng + east / 90_000 });

/** "hospital" has beds. */
export type Hospital = HospitalRecord & { kind: 'hospital' | 'clinic' };

function hospital(
  id: number,
  hospital_name: string,
  remarks: string | undefined,
  place: Place,
  address: string,
  hours: [start: string, end: string] = ['09:00:00', '18:00:00'],
  given: Partial<Hospital> = {},
): Hospital {
  return {
    id,
    hospital_name,
    remarks,
    address,
    contact_number: `03-5555-0${id}`,
    businessday_start_time: hours[0],
    businessday_end_time: hours[1],
    kind: 'clinic',
    ...at(place),
    ...given,
  };
}

const night: [string, string] = ['22:00:00', '02:00:00'];
const unknown: [string, string] = ['-', '-'];

export const hospitals: Hospital[] = [
  hospital(
    701,
    '三軒茶屋ひなた内科',
    '内科,小児科',
    [sangenjaya, 0, 0],
    '東京都世田谷区三軒茶屋1丁目35番2号',
    ['09:00:00', '18:30:00'],
    { contact_number: '03-5555-0141', web_link: 'https://hinata.example/', can_share_patient_info: true },
  ),
  hospital(
    702,
    'みなと皮フ科クリニック',
    '皮膚科,アレルギー科',
    [{ lat: 35.4573, lng: 139.632 }, 0, 0],
    '神奈川県横浜市西区みなとみらい4丁目6番',
    ['10:00:00', '19:00:00'],
    { contact_number: '045-555-0186' },
  ),
  hospital(703, '太子堂こどもクリニック', '小児科', [sangenjaya, 320, 180], '東京都世田谷区太子堂2丁目7番'),
  hospital(
    704,
    '世田谷中央病院',
    '内科,整形外科,循環器内科',
    [sangenjaya, -650, -400],
    '東京都世田谷区上馬4丁目1番',
    undefined,
    {
      kind: 'hospital',
      can_share_patient_info: true,
    },
  ),
  hospital(
    705,
    '三宿耳鼻咽喉科',
    '耳鼻咽喉科',
    [sangenjaya, 500, 900],
    '東京都世田谷区三宿1丁目3番',
    undefined,
    { contact_number: undefined },
  ),
  hospital(706, '下馬眼科', undefined, [sangenjaya, -900, 700], '東京都世田谷区下馬2丁目9番', unknown),
  hospital(
    707,
    '世田谷夜間急病センター',
    '内科,小児科',
    [sangenjaya, 1300, -300],
    '東京都世田谷区若林3丁目5番',
    night,
  ),
  hospital(
    708,
    '丸の内ウィメンズクリニック',
    '産婦人科',
    [tokyoStation, -200, -250],
    '東京都千代田区丸の内2丁目4番',
  ),
  hospital(709, '八重洲整形外科', '整形外科', [tokyoStation, 100, 400], '東京都中央区八重洲1丁目6番'),
  hospital(
    710,
    '日本橋総合病院',
    '内科,消化器内科,泌尿器科',
    [tokyoStation, 700, 600],
    '東京都中央区日本橋3丁目2番',
    undefined,
    {
      kind: 'hospital',
    },
  ),
  hospital(
    711,
    '大手町こころのクリニック',
    '精神科・心療内科',
    [tokyoStation, 600, -300],
    '東京都千代田区大手町1丁目8番',
    ['11:00:00', '20:00:00'],
  ),
  hospital(712, '京橋皮膚科', '皮膚科', [tokyoStation, -700, 300], '東京都中央区京橋2丁目5番'),
];

const drugstore = (
  id: number,
  drug_store_name: string,
  place: Place,
  address: string,
  work_start_time = '09:00:00',
  work_end_time = '21:00:00',
): DrugstoreRecord => ({
  id,
  drug_store_name,
  address,
  contact_number: `03-5555-0${id}`,
  work_start_time,
  work_end_time,
  ...at(place),
});

export const drugstores = [
  drugstore(731, 'みどり薬局 三軒茶屋店', [sangenjaya, 90, 60], '東京都世田谷区三軒茶屋1丁目36番'),
  drugstore(732, 'すみれ薬局', [sangenjaya, -400, 250], '東京都世田谷区太子堂4丁目2番', '-', '-'),
  drugstore(733, '八重洲薬局', [tokyoStation, 150, 300], '東京都中央区八重洲1丁目4番'),
  drugstore(734, '丸の内ドラッグ', [tokyoStation, -100, -300], '東京都千代田区丸の内1丁目9番'),
];
