import type { FinishedAppointments, OnlineHospital, PreInterviewQuestion } from '@/api/rails/onlineMedical';
import { daysAgo } from './time';

/** The places at each of the day's times, before anybody has booked. */
export type Clinic = Omit<OnlineHospital, 'appointment_slot'> & { places: number[] };

export const times = [
  { time_id: 1, start_time: '10:00', end_time: '10:30' },
  { time_id: 2, start_time: '10:30', end_time: '11:00' },
  { time_id: 3, start_time: '11:00', end_time: '11:30' },
  // So that there is one to be booked at nearly every hour
  { time_id: 4, start_time: '23:30', end_time: '23:59' },
];

const hours = {
  deadline_start_time: '00:00',
  deadline_end_time: '23:59',
  reception_start_time: '10:00',
  reception_end_time: '23:59',
};

export const clinics: Clinic[] = [
  {
    hospital_id: 71,
    name: 'みどりクリニック',
    can_appoint: true,
    is_pre_interview_required: true,
    agree_repo_hospital_id: 9071,
    mynumber_url: 'https://uketsuke.midori-clinic.example/',
    places: [0, 1, 3, 3],
    ...hours,
  },
  {
    hospital_id: 72,
    name: 'ひまわり内科',
    can_appoint: true,
    is_pre_interview_required: false,
    agree_repo_hospital_id: 9072,
    places: [0, 0, 2, 2],
    ...hours,
  },
  {
    hospital_id: 73,
    name: 'さくら医院',
    can_appoint: true,
    is_pre_interview_required: true,
    agree_repo_hospital_id: 9073,
    places: [0, 0, 0, 0],
    ...hours,
  },
  {
    hospital_id: 74,
    name: 'あおば医院',
    can_appoint: false,
    is_pre_interview_required: true,
    agree_repo_hospital_id: 9074,
    places: [0, 1, 3, 3],
    ...hours,
  },
];

const options = (firstId: number, ...texts: string[]) =>
  texts.map((option_text, place) => ({ id: firstId + place, option_text }));

/** One of each kind. */
export const preInterviewQuestions: PreInterviewQuestion[] = [
  {
    id: 501,
    question_number: 1,
    question_text: '今日はどのような症状でお困りですか？',
    option_type: 'selection',
    is_required: true,
    options: [
      ...options(5011, '発熱', 'せき・のどの痛み', 'いつもの薬がほしい'),
      { id: 5014, option_text: 'その他', additional_info: { answer_type: 'free_text' } },
    ],
  },
  {
    id: 502,
    question_number: 2,
    question_text: '治療中の病気があれば、すべて選んでください。',
    option_type: 'checkbox',
    is_required: false,
    options: options(5021, '高血圧', '糖尿病', '心臓の病気'),
  },
  {
    id: 503,
    question_number: 3,
    question_text: '現在の体調はいかがですか？',
    option_type: 'facescale',
    is_required: true,
    options: options(183, 'とても良い', '良い', '普通', '悪い', 'とても悪い'),
  },
  {
    id: 504,
    question_number: 4,
    question_text: '現在の体重（kg）を教えてください。',
    option_type: 'numeric',
    is_required: true,
    options: options(5041, '体重'),
  },
  {
    id: 505,
    question_number: 5,
    question_text: '現在の体温を教えてください。',
    option_type: 'numeric_range',
    is_required: true,
    options: options(5051, '体温'),
  },
  {
    id: 506,
    question_number: 6,
    question_text: '最後に医療機関を受診したのはいつですか？',
    option_type: 'date',
    is_required: false,
    options: [],
  },
  {
    id: 507,
    question_number: 7,
    question_text: '症状はいつからありますか？',
    option_type: 'timestamp',
    is_required: true,
    options: [],
  },
];

export const finishedAppointments: FinishedAppointments[] = [
  { patient_id: 702 },
  {
    patient_id: 701,
    finished_appointments: [
      {
        date: `${daysAgo(20).toISOString().slice(0, 10)}T10:30:00`,
        hospital_name: 'みどりクリニック',
        doctor_name: '大野 恵子',
        chief_complaint: '血圧の薬の相談',
        prescriptions: [
          {
            basic_dosage: '内服',
            medicine_name: 'アムロジピン錠5mg',
            amount: 1,
            medicine_unit: '錠',
            usage: '1日1回朝食後',
            supply: '28日分',
          },
        ],
        total_fee: 3000,
      },
      {
        date: daysAgo(75).toISOString().slice(0, 10),
        hospital_name: 'ひまわり内科',
        chief_complaint: 'せきが続く',
      },
    ],
  },
];
