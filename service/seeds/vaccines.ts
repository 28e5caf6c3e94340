/*
 * Holds the sample data for booking vaccinations: vaccines, makers, venues with their slots, the
 * doses of two patients and the questions asked afterwards. The records refer to each other by
 * plain ids, which no type checks, so an id has to be changed in each place that uses it. Doses
 * and slots come from functions, which date them from the current time and return new objects on
 * each call, while the other lists are constants shared by whoever imports them.
 */
import type { VaccinationSlot, VaccinationVenue } from '@/api/rails/vaccine';
import { inJapan } from '../japanTime';
import { daysAgo } from './time';

/** What the servers word in the asked language; those without a word of their own get the English one. */
export type Wording = { ja: string; en: string } & Partial<Record<string, string>>;

export interface Vaccine {
  id: number;
  name: Wording;
  category: Wording;
  description: Wording;
  /**
   * Decides which status fits a given dose in the seeds: the first of 3 is `given`, the single
   * influenza dose is `last`.
   */
  doses: number;
  intervalDays: number;
}

export const vaccines: Vaccine[] = [
  {
    id: 1,
    name: { ja: '新型コロナワクチン', en: 'COVID-19 vaccine' },
    category: { ja: '臨時接種', en: 'Special vaccination' },
    description: {
      ja: '新型コロナウイルス感染症の発症と重症化を防ぎます。接種後は15分ほど会場でお休みください。',
      en: 'Protects against COVID-19 and its severe forms. Please rest at the venue for 15 minutes afterwards.',
    },
    doses: 3,
    intervalDays: 21,
  },
  {
    id: 2,
    name: { ja: 'インフルエンザワクチン', en: 'Influenza vaccine' },
    category: { ja: '任意接種', en: 'Voluntary vaccination' },
    description: {
      ja: '毎年、流行が始まる前の10月から12月ごろの接種をおすすめします。',
      en: 'Best given each year between October and December, before the season begins.',
    },
    doses: 1,
    intervalDays: 0,
  },
];

export const manufacturers: { id: number; name: Wording }[] = [
  { id: 1, name: { ja: 'みどり製薬', en: 'Midori Pharma' } },
  { id: 2, name: { ja: 'あおば生物研究所', en: 'Aoba Biologicals' } },
  { id: 3, name: { ja: 'ひかりバイオ', en: 'Hikari Bio' } },
];

/** `given` when another dose is to follow, `last` when none is */
export const doseStatus = { none: 0, reserved: 1, given: 2, last: 3, cancelled: 4 };

export interface Dose {
  id: number;
  patientId: number;
  vaccineId: number;
  /**
   * Which dose of the vaccine this is, counted from 1.
   */
  frequency: number;
  /** One of `doseStatus` */
  status: number;
  /**
   * Null in the seeds while a dose is only reserved; its day is then found through the slot of the
   * reservation.
   */
  date: string | null;
  manufacturerId?: number;
  evidence: string;
  /**
   * `slotId` is an id from `seedSlots`, and `inputs` is keyed by the ids of the venue's input
   * areas: 51 is the workplace asked for at venue 5.
   */
  reservation?: { id: number; slotId: number; inputs: Record<number, string> };
  check?: Check;
}

/** The questions that follow a given dose. */
export interface Check {
  id: number;
  date: string;
  isAnswered: boolean;
  rows: { id: number; questionId: number; answerId: number; comment: string }[];
}

/**
 * The second dose is booked in slot 505, the fifth of venue 5 and so five days ahead. As the first
 * was given 30 days ago, 35 days lie between them, more than the 21 the vaccine asks for.
 */
export const seedDoses = (): Dose[] => [
  {
    id: 901,
    patientId: 101,
    vaccineId: 1,
    frequency: 1,
    status: doseStatus.given,
    date: daysAgo(30).toISOString(),
    manufacturerId: 1,
    evidence: '',
    check: { id: 951, date: daysAgo(29).toISOString(), isAnswered: false, rows: [] },
  },
  {
    id: 902,
    patientId: 101,
    vaccineId: 1,
    frequency: 2,
    status: doseStatus.reserved,
    date: null,
    evidence: '',
    reservation: { id: 971, slotId: 505, inputs: { 51: '東京工場' } },
  },
  {
    id: 903,
    patientId: 102,
    vaccineId: 2,
    frequency: 1,
    status: doseStatus.last,
    date: daysAgo(365).toISOString(),
    manufacturerId: 2,
    evidence: '',
    check: { id: 952, date: daysAgo(364).toISOString(), isAnswered: true, rows: [] },
  },
];

/**
 * The input areas of the first venue cover three cases: published and required, published and
 * optional, and required but not published. The second venue has none at all.
 */
export const venues: (VaccinationVenue & { code: string })[] = [
  {
    id: 5,
    code: 'MIDORI-5',
    name: 'みどり市民会館',
    next_vaccination_interval_days: 0,
    input_areas: [
      { id: 51, title: '勤務先', is_publish: true, is_required: true },
      { id: 52, title: '連絡事項', is_publish: true, is_required: false },
      { id: 53, title: '旧会員番号', is_publish: false, is_required: true },
    ],
  },
  { id: 6, code: 'HIKARI-6', name: 'ひかり体育館', next_vaccination_interval_days: 21 },
];

/**
 * Reserved places of the first five slots at each venue, out of 10; later slots fall back to 0.
 * Slot ids are the venue id times 100 plus the place from 1, so venue 5 has 501 to 525, and 505
 * has 3 places taken.
 */
const taken = [2, 6, 10, 8, 3];

/** One a day at each venue, from tomorrow on; the third is full, and each fifth has no name. */
export const seedSlots = (): (VaccinationSlot & { venueId: number })[] =>
  venues.flatMap(({ id: venueId }) =>
    Array.from({ length: 25 }, (_, index) => ({
      id: venueId * 100 + index + 1,
      venueId,
      title: index % 5 === 4 ? '' : '午前の部（受付は10分前から、2階の大ホール前で行います）',
      date: inJapan(daysAgo(-index - 1)).date.replaceAll('/', '-'),
      slot_time: '10:00',
      reserved_slot: taken[index] ?? 0,
      max_slot_size: 10,
    })),
  );

/**
 * One object shared by two questions of the interview, so changing it in place would alter both.
 */
const yes: Wording = { ja: 'はい', en: 'Yes', vi: 'Có', hi: 'हाँ', pt: 'sim', zh: '是', ar: 'نعم' };
const no: Wording = { ja: 'いいえ', en: 'No', vi: 'Không', hi: 'नहीं', pt: 'não', zh: '不', ar: 'لا' };

/**
 * Answer ids are unique within this list only: 161 and 166 also occur in the temperature questions
 * with other meanings. Advice is given for symptoms, not for yes and no.
 */
export const interview: {
  id: number;
  text: Wording;
  answers: { id: number; text: Wording; advice?: Wording }[];
}[] = [
  {
    id: 6,
    text: { ja: '体調はいつもどおりですか？', en: 'Do you feel as usual?' },
    answers: [
      { id: 161, text: yes },
      { id: 162, text: no },
    ],
  },
  {
    id: 7,
    text: {
      ja: '接種のあとに気になる症状はありましたか？',
      en: 'Have you had any symptoms since the vaccination?',
    },
    answers: [
      { id: 163, text: yes },
      { id: 164, text: no },
    ],
  },
  {
    id: 8,
    text: { ja: 'どのような症状ですか？', en: 'Which symptoms?' },
    answers: [
      {
        id: 165,
        text: { ja: '頭痛', en: 'Headache' },
        advice: {
          ja: '多くは2日ほどで治まります。市販の解熱鎮痛薬も使えます。',
          en: 'It mostly passes within two days. Common painkillers can be taken.',
        },
      },
      {
        id: 166,
        text: { ja: '倦怠感', en: 'Fatigue' },
        advice: {
          ja: '無理をせず、水分をとってお休みください。',
          en: 'Take it easy, drink enough and rest.',
        },
      },
      {
        id: 167,
        text: {
          ja: 'その他',
          en: 'Other',
          vi: 'Khác',
          hi: 'अन्य',
          pt: 'os outros',
          zh: '其他',
          ar: 'آخر',
        },
        advice: {
          ja: '症状が続くときは、かかりつけ医にご相談ください。',
          en: 'If it goes on, please talk to your doctor.',
        },
      },
    ],
  },
];
