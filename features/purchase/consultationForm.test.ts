import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { filePart, toFormData, type FormPart } from '@/app/formParts';
import { Refusal } from '@/app/reply';
import { initialConsultation, type AnsweredQuestion } from '@/app/stores/consultation';
import { consultationParts, type ConsultationPost } from './consultationForm';
import type { Order } from './ledger';

const tier = { id: 4, total_fee: 300, doctor_minimum_rating: 0, priority: 1 };
const doctor = { id: 51, first_name: '真理子', last_name: '岡本', nomination_fee: '500' };

function post(order: Partial<Order>, change: Partial<ConsultationPost> = {}): ConsultationPost {
  return {
    consultation: { ...initialConsultation, diseaseId: 301, diseaseName: '発熱' },
    patient: toConsultationPatient({ id: 102, gender: 0 }),
    owner: { id: 101, email: 'taro@example.com', company_id: 7, organization: { id: 8 } },
    order: { choice: 'none', isMunicipal: false, tier, favouriteCount: 2, doctor, ...order },
    companyUser: 150,
    ...change,
  };
}

const written = (request: ConsultationPost) =>
  consultationParts(request).map(([name, value]) => `${name}=${value ?? ''}`);

test.each<[string, Partial<Order>, string]>([
  [
    'any doctor',
    {},
    'is_basic=true charge_type=1 admin_charges=0 consultation_amount=300 consultation_point_id=4 amount=300',
  ],
  [
    'a favourite',
    { choice: 'favorite' },
    'is_basic=true charge_type=1 admin_charges=0 consultation_amount=300 amount=300 consultation_point_id=4',
  ],
  [
    'a nominated doctor',
    { choice: 'specific' },
    'is_basic=true admin_charges=0 consultation_amount=500 amount=500 doctor_id=51',
  ],
  [
    'any doctor, paid by the municipality',
    { isMunicipal: true },
    'charge_type=0 admin_charges=0 consultation_amount=150 consultation_point_id= company_point_used=150 amount=150',
  ],
  [
    'a nominated doctor, for a resident',
    { choice: 'specific', isMunicipal: true },
    'admin_charges=0 consultation_amount=500 amount=500 company_point_used=150 doctor_id=51',
  ],
])('the charge for %s comes first', (_case, order, charge) => {
  const parts = written(post(order));
  expect(parts.slice(0, parts.indexOf('name=発熱')).join(' ')).toBe(charge);
});

test('the patient follows, with what only the owner has', () => {
  const parts = written(
    post(
      { choice: 'favorite' },
      {
        consultation: {
          ...initialConsultation,
          diseaseId: 31,
          diseaseName: '局所の不具合',
          diseaseList: [{ id: 31, name: '膝の痛み' }],
          bodySectionId: 4,
          bodyPartId: 36,
          previousId: 9001,
        },
      },
    ),
  );
  expect(parts.slice(6)).toEqual([
    'name=膝の痛み',
    'gender=0',
    'receipt_email=taro@example.com',
    'body_part_id=36',
    'body_section_id=4',
    'ask_fav=1',
    'previous_id=9001',
    'company_id=8',
    'patient_id=102',
    'disease_id=31',
    'free_question=',
    'card_id=NA',
    'family_doctor=',
    'referral_amt_used=300',
  ]);
  expect(written(post({ choice: 'favorite', favouriteCount: 0 }))).toContain('ask_fav=0');
  expect(written(post({ choice: 'specific' }))).toContain('referral_amt_used=500');
  expect(written(post({}, { patient: toConsultationPatient({ id: 102, company_type: 4 }) }))).toContain(
    'company_id=7',
  );
});

const answered = (que_position: number, answer: Partial<AnsweredQuestion['answer']>): AnsweredQuestion => ({
  title: `質問${que_position}`,
  questionId: 10 + que_position,
  que_position,
  group_id: 0,
  group_position: 0,
  questionTypeId: 9,
  answer: { id: 1, choices: [], freeText: '', images: [], ...answer },
});

test('the last answer comes first, and sending again sends the same', () => {
  const questions = [
    answered(0, {
      choices: [
        { id: 1, title: '熱', sub_answers: [{ id: 5, title: '38度以上' }] },
        { id: 2, title: 'せき' },
      ],
      freeText: '昨夜から',
    }),
    undefined,
    answered(2, {
      images: [
        { uri: 'file:///cache/a.jpg', type: 'image' },
        { uri: 'file:///cache/b.mp4', type: 'video' },
        { uri: '/system/c.png?1767225600', type: 'image' },
      ],
    }),
  ];
  const ofQuestions = (diseaseId: number) =>
    consultationParts(post({}, { consultation: { ...initialConsultation, diseaseId, questions } }))
      .filter(([name]) => name.startsWith('consultations_question_answers_attributes'))
      .map(([name, value]) => [name.replace('consultations_question_answers_attributes', ''), value]);

  const parts = ofQuestions(301);
  expect(parts).toEqual([
    ['[0][question_text]', '質問2'],
    ['[0][question_id]', 12],
    ['[0][position]', 2],
    ['[0][comment]', ''],
    ['[0][free_text]', ''],
    ['[0][answer_text]', '回答なし'],
    [
      '[0]answer_images_attributes[0][a_image]',
      { uri: 'file:///cache/a.jpg', name: 'a.jpg', type: 'image/jpg' },
    ],
    [
      '[0]answer_videos_attributes[1][a_video]',
      { uri: 'file:///cache/b.mp4', name: 'b.mp4', type: 'image/mp4' },
    ],
    [
      '[0]answer_images_attributes[2][a_image]',
      { uri: expect.stringMatching(/c\.png\?\d+$/), name: 'c.png', type: 'image/png' },
    ],
    ['[1][question_text]', '質問0'],
    ['[1][question_id]', 10],
    ['[1][position]', 0],
    ['[1][comment]', '昨夜から'],
    ['[1][free_text]', '昨夜から'],
    ['[1]consultation_answers_attributes[0][answer_id]', 1],
    ['[1]consultation_answers_attributes[0][answer_text]', ''],
    ['[1]consultation_answers_attributes[0]consultation_sub_answers_attributes[0][sub_answer_id]', 5],
    ['[1]consultation_answers_attributes[0]consultation_sub_answers_attributes[0][answer_text]', '38度以上'],
    ['[1]consultation_answers_attributes[1][answer_id]', 2],
    ['[1]consultation_answers_attributes[1][answer_text]', ''],
    ['[1][answer_text]', '熱,せき'],
  ]);
  expect(ofQuestions(301)).toEqual(parts);

  const free = new Map(ofQuestions(224) as [string, unknown][]);
  expect(free.get('[1][comment]')).toBe('');
  expect(free.get('[1][answer_text]')).toBe('昨夜から');
  expect(free.get('[1]consultation_answers_attributes[1][answer_text]')).toBe('せき');
});

test.each([
  ['an error', '<Error/>', { status: 403 }],
  ["a gateway's log-in page", '<html>', { headers: { 'content-type': 'text/html' } }],
  ['an empty page', '', {}],
])('a photo in whose place its server sends %s is not sent', async (_, body, init) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(body, init));
  const parts: FormPart[] = [['a_image', filePart('https://files.tavro.example/a.jpg')]];
  await expect(toFormData(parts)).rejects.toThrow(Refusal);
});
