import { inJapan } from '../japanTime';
import { doctors } from './doctors';
import { daysAgo } from './time';

export interface Consultation {
  id: number;
  accountId: number;
  patient_id: number;
  patient: { id: number; first_name: string; last_name: string; profile_pic?: string };
  disease: { id: number; name: string; avatar?: string };
  created_at: string;
  body_part_id: number | null;
  body_section_id: number | null;
  is_cancel: boolean;
  doctor_response: object;
  consultation_activity: object;
  consultations_question_answers: object[];
}

/** Eczema on the cheek. */
const conditionId = 2108;

/** An answer to one of its questions, with the ids that the questionnaire gives the options. */
function answer(
  place: number,
  question_text: string,
  chosen: [place: number, title: string][],
  comment = '',
) {
  const question_id = conditionId * 100 + place;
  return {
    id: 800 + place,
    question_id,
    question_text,
    answer_text: chosen.map(([, title]) => title).join(','),
    comment,
    answer_images: [],
    answer_videos: [],
    consultation_answers: chosen.map(([option, answer_text]) => ({
      answer_id: question_id * 1000 + option,
      answer_text,
      consultation_sub_answers: [],
    })),
  };
}

export function seedConsultations(): Consultation[] {
  const doctor = doctors.find(({ id }) => id === 53)!;
  const rash: Consultation = {
    id: 601,
    accountId: 1,
    patient_id: 102,
    patient: { id: 102, first_name: '花子', last_name: '山田' },
    disease: { id: conditionId, name: '頬のかゆみ・湿疹', avatar: '/pictures/skin.png' },
    created_at: inJapan(daysAgo(38)).dateTime,
    body_part_id: 8,
    body_section_id: 1,
    is_cancel: false,
    consultation_activity: {},
    consultations_question_answers: [
      answer(1, 'いつから続いていますか？', [[2, '2〜3日前から']]),
      answer(2, 'どのくらいつらいですか？', [[1, '気になる程度']]),
      answer(3, 'ほかに当てはまるものを、すべて選んでください。', [[6, '特にない']]),
      answer(
        5,
        '医師に伝えたいことや、飲んでいる薬があれば教えてください。',
        [],
        'プールのあとに赤くなりました。',
      ),
    ],
    doctor_response: {
      consultation_id: 601,
      doctor_id: doctor.id,
      doctor,
      is_deleted_doctor: false,
      is_read: true,
      is_fav: false,
      activity_present: false,
      diagnoses: [{ title: '接触皮膚炎' }],
      diagnosis: { title: '' },
      diagnosis_comment: '',
      diagnosis_type: '皮膚科,小児科',
      diagnosis_types: [
        { id: 3, name: '皮膚科' },
        { id: 2, name: '小児科' },
      ],
      medical_instruction: { title: '数日、様子を見てください。' },
      medical_instruction_comment: '1週間たっても引かないときや、広がるときは皮膚科を受診してください。',
      comment:
        'プールの塩素や日焼け止めが肌に残ると、赤みが出ることがあります。ぬるま湯でよく流し、保湿をしてください。',
      start_greeting: 'ご相談ありがとうございます。皮膚科医の石井です。',
      end_greeting: 'どうぞお大事になさってください。',
      medicine: [],
      medicine_comment: '',
    },
  };
  const shoichi = {
    accountId: 7,
    patient_id: 701,
    patient: { id: 701, first_name: '正一', last_name: '小林' },
  };
  return [
    { ...rash, ...shoichi, id: 603, created_at: inJapan(daysAgo(1)).dateTime, doctor_response: {} },
    { ...rash, ...shoichi, id: 602, doctor_response: { ...rash.doctor_response, consultation_id: 602 } },
    rash,
  ];
}
