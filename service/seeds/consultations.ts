import type { ConsultationDetail, DoctorResponse, RecommendedMedicine } from '@/api/rails/consultationDetail';
import { inJapan } from '../japanTime';
import { doctors } from './doctors';
import { hospitals } from './hospitals';
import { questionsOf } from './questions';
import { daysAgo } from './time';

/** What the server knows of a consultation besides what it sends. */
export interface Consultation extends ConsultationDetail {
  accountId: number;
  /** The points that it cost */
  charge: number;
  couponId?: number;
}

/**
 * An answer for each question, with the ids that the questionnaire gives: the places of the options, or a text. The
 * rest was skipped.
 */
function answersTo(conditionId: number, given: (number[] | string)[]) {
  return questionsOf(conditionId).map(({ title, options = [] }, index) => {
    const question_id = conditionId * 100 + index + 1;
    const answer = given[index] ?? [];
    const chosen = typeof answer === 'string' ? [] : answer;
    const titles = chosen.map((place) => String(options[place - 1]));
    return {
      id: 800 + index,
      question_id,
      question_text: title,
      answer_text: answer.length ? titles.join(',') : '回答なし',
      comment: typeof answer === 'string' ? answer : null,
      answer_images: [],
      answer_videos: [],
      consultation_answers: chosen.map((place) => ({
        answer_id: question_id * 1000 + place,
        answer_text: String(options[place - 1]),
        consultation_sub_answers: [],
      })),
    };
  });
}

/** A doctor's answer, which the patient has not read yet. */
export function answerOf(
  consultation_id: number,
  doctorId: number,
  disease: string,
  given: Partial<DoctorResponse> = {},
): DoctorResponse {
  const doctor = doctors.find(({ id }) => id === doctorId)!;
  return {
    consultation_id,
    doctor_id: doctor.id,
    doctor,
    is_deleted_doctor: false,
    is_read: false,
    is_fav: false,
    activity_present: true,
    diagnoses: disease ? [{ title: disease }] : [],
    diagnosis: { title: '' },
    diagnosis_comment: '',
    diagnosis_type: '内科',
    diagnosis_types: [{ id: 1, name: '内科' }],
    medical_instruction: { title: '数日、様子を見てください。' },
    medical_instruction_comment: 'よくならないときは、医療機関を受診してください。',
    comment: 'つらいときは無理をせず、ゆっくりお休みください。',
    start_greeting: `ご相談ありがとうございます。医師の${doctor.last_name}です。`,
    end_greeting: 'どうぞお大事になさってください。',
    medicine: [],
    medicine_comment: '',
    ...given,
  };
}

const people = {
  花子: { id: 102, last_name: '山田', first_name: '花子' },
  美穂: { id: 601, last_name: '田中', first_name: '美穂' },
  蓮: { id: 602, last_name: '田中', first_name: '蓮' },
  和子: { id: 603, last_name: '田中', first_name: '和子' },
  誠: { id: 502, last_name: '渡辺', first_name: '誠' },
  正一: { id: 701, last_name: '小林', first_name: '正一' },
};

const conditions = {
  cheek: { id: 2108, name: '頬のかゆみ・湿疹', avatar: '/pictures/skin.png' },
  cold: { id: 302, name: 'かぜの症状', avatar: '/pictures/cold.png' },
  cough: { id: 303, name: 'せき・たん', avatar: '/pictures/cough.png' },
  stomach: { id: 304, name: '吐き気・下痢', avatar: '/pictures/stomach.png' },
  dizziness: { id: 305, name: 'めまい・ふらつき', avatar: '/pictures/dizziness.png' },
  allergy: { id: 307, name: '花粉症・アレルギー', avatar: '/pictures/allergy.png' },
};

function consultation(
  id: number,
  who: keyof typeof people,
  about: keyof typeof conditions,
  days: number,
  given: Partial<Consultation> = {},
): Consultation {
  const patient = people[who];
  const disease = conditions[about];
  return {
    id,
    accountId: Math.floor(patient.id / 100),
    charge: 300,
    patient_id: patient.id,
    patient,
    disease,
    created_at: inJapan(daysAgo(days)).dateTime,
    body_part_id: about === 'cheek' ? 8 : null,
    body_section_id: about === 'cheek' ? 1 : null,
    is_cancel: false,
    doctor_response: {},
    consultation_activity: {},
    consultations_question_answers: answersTo(disease.id, [[2], [1], [6]]),
    ...given,
  };
}

const read = (...[id, doctorId, disease, given]: Parameters<typeof answerOf>) => ({
  doctor_response: answerOf(id, doctorId, disease, { is_read: true, ...given }),
});

const skinDepartments = {
  diagnosis_type: '皮膚科,小児科',
  diagnosis_types: [
    { id: 3, name: '皮膚科' },
    { id: 2, name: '小児科' },
  ],
};

const medicine: RecommendedMedicine[] = [
  {
    id: 4101,
    name: 'アレルギー用かゆみ止めクリーム',
    medicine_company_name: 'みどり製薬',
    medicine_image: '/pictures/medicine.png',
    risk_factor: 2,
    rakuten_link: 'https://rakuten.example/kayumi-cream',
    amazon_link: 'https://amazon.example/kayumi-cream',
  },
  { id: 4102, name: '低刺激保湿ローション', medicine_company_name: 'あおば薬品', risk_factor: 3 },
];

/** Newest first. */
export function seedConsultations(): Consultation[] {
  return [
    consultation(621, '蓮', 'cough', 0),
    consultation(620, '美穂', 'cheek', 1, {
      couponId: 31,
      super_city_hospitals: hospitals.filter(({ id }) => id === 701),
      doctor_response: answerOf(620, 51, '接触皮膚炎', {
        ...skinDepartments,
        medicine,
        comment:
          '**水分**をよくとり、肌をこすらないようにしてください。\n肌の手入れのしかたは https://hada.example/care をご覧ください。',
      }),
    }),
    consultation(619, '和子', 'dizziness', 4, { is_cancel: true }),
    consultation(618, '美穂', 'cold', 12, read(618, 52, 'かぜ症候群', { is_deleted_doctor: true })),
    consultation(617, '蓮', 'stomach', 25, read(617, 51, '感染性胃腸炎')),
    consultation(616, '和子', 'dizziness', 41, read(616, 52, '')),
    consultation(615, '美穂', 'allergy', 66, read(615, 51, 'スギ花粉症')),
    consultation(614, '蓮', 'cold', 90, read(614, 51, 'かぜ症候群')),
    consultation(613, '美穂', 'cough', 118, read(613, 52, '咳ぜんそく')),
    consultation(612, '和子', 'cheek', 150, read(612, 53, '乾燥性湿疹', skinDepartments)),
    consultation(611, '美穂', 'stomach', 201, read(611, 51, '機能性ディスペプシア')),
    consultation(610, '蓮', 'allergy', 260, read(610, 51, 'アレルギー性鼻炎')),
    consultation(603, '正一', 'cheek', 1),
    consultation(602, '正一', 'cheek', 38, read(602, 53, '接触皮膚炎', skinDepartments)),
    consultation(501, '誠', 'stomach', 1, { doctor_response: answerOf(501, 51, '感染性胃腸炎') }),
    consultation(601, '花子', 'cheek', 38, {
      consultations_question_answers: answersTo(2108, [[2], [1], [6], [], 'プールのあとに赤くなりました。']),
      ...read(601, 53, '接触皮膚炎', {
        ...skinDepartments,
        medical_instruction_comment: '1週間たっても引かないときや、広がるときは皮膚科を受診してください。',
        comment:
          'プールの塩素や日焼け止めが肌に残ると、赤みが出ることがあります。ぬるま湯でよく流し、保湿をしてください。',
      }),
    }),
  ];
}

/** Comments to choose from when a doctor is rated */
export const feedbackTemplates = [
  { id: 1, title: '丁寧に答えていただき、安心しました。' },
  { id: 2, title: '分かりやすい説明をありがとうございました。' },
];
