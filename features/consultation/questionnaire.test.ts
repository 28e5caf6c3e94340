import type { DiseaseItem, DiseaseQuestion } from '@/api/rails/diseases';
import { restoreAnswers } from '@/app/consultation/askAgain';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { initialConsultation, type AnsweredQuestion } from '@/app/stores/consultation';
import { choose } from '@/ui/answers/ChatListAnswers';
import { wheelOf } from '@/ui/answers/valueItems';
import { convertDiseaseIdToDiseaseName, getDiseaseIdFromFilterList } from './condition';
import { cardsAfterLastGroup, stressCheckRecord } from './stressCheck';
import { cardsAfterCondition } from './temperatureCheck';

const diseaseList: DiseaseItem[] = [
  { id: 31, name: '頭痛', master_disease_id: 1, body_section_id: 1, body_part_id: 1 },
  { id: 32, name: '膝の痛み', master_disease_id: 1, body_section_id: 4, body_part_id: 36 },
  { id: 33, name: 'けが', master_disease_id: 3, body_section_id: 1, body_part_id: 1 },
  { id: 34, name: 'しびれ', master_disease_id: 4 },
];

test.each([
  [{ parentDiseaseId: 1, bodySectionId: 4, bodyPartId: 136 }, 32, '膝の痛み'],
  [{ parentDiseaseId: 3, bodySectionId: 4, bodyPartId: 136 }, 33, 'けが（knee）'],
  [{ parentDiseaseId: 34, bodySectionId: 4, bodyPartId: 136 }, 34, 'しびれ（knee）'],
  [{ parentDiseaseId: 2, bodySectionId: 1, bodyPartId: 1 }, undefined, '選んだ症状'],
  [{ parentDiseaseId: 0, subDiseaseId: 9 }, 0, '選んだ症状'],
  [{ subDiseaseId: 9 }, 9, '選んだ症状'],
])('%j asks condition %s under the name %s', (chosen, diseaseId, name) => {
  const state = { ...initialConsultation, diseaseList, diseaseName: '選んだ症状', ...chosen };
  expect(getDiseaseIdFromFilterList(state)).toBe(diseaseId);
  expect(convertDiseaseIdToDiseaseName({ ...state, diseaseId })).toBe(name);
});

test('an earlier answer keeps its texts with their options, whatever the order in which they were chosen', () => {
  const question = (id: number, question_type_id: number, ...titles: string[]): DiseaseQuestion => ({
    id,
    title: '',
    question_type_id,
    answers: titles.map((title, place) => ({ id: id * 10 + place, title })),
  });
  const stored = (question_id: number, answer_text: string, ...ids: number[]) => ({
    id: 900 + question_id,
    question_id,
    question_text: '',
    answer_text,
    consultation_answers: ids.map((answer_id) => ({ answer_id, answer_text: '' })),
  });
  const sub = { sub_answer_id: 7, answer_text: '痛い', sub_answer: {} };
  const nested = stored(3, 'のど', 30);
  const answers = restoreAnswers(
    [
      question(1, 11, '体温', '時間'),
      question(2, 6, 'せき, たん', '頭痛'),
      question(3, 9, 'のど'),
      question(4, 7),
      { ...question(5, 2), disease_id: 224 },
      question(6, 10, '飲めない', '2,3杯'),
    ],
    [
      stored(1, '08:00,37.5°C', 11, 10),
      stored(2, '頭痛,せき, たん', 21, 20),
      {
        ...nested,
        consultation_answers: [{ ...nested.consultation_answers[0]!, consultation_sub_answers: [sub] }],
      },
      stored(5, '回答なし'),
      stored(6, '2,3杯', 61),
    ],
  ).map((entry) => entry?.answer);
  expect(answers).toMatchObject([
    {
      choices: [
        { id: 10, title: '37.5°C' },
        { id: 11, title: '08:00' },
      ],
    },
    {
      choices: [
        { id: 20, title: 'せき, たん' },
        { id: 21, title: '頭痛' },
      ],
    },
    { choices: [{ id: 30, title: 'のど', sub_answers: [{ id: 7, title: '痛い' }] }] },
    undefined,
    { choices: [], freeText: '' },
    { choices: [{ id: 61, title: '2,3杯' }] },
  ]);
});

test.each([
  ['体温', 80, '34.0°C', '41.9°C', { label: '36.0°C', id: 21 }],
  ['血圧(高)', 211, '40mmHg', '250mmHg', { label: '146mmHg' }],
  ['血圧(低)', 181, '20mmHg', '200mmHg', { label: '111mmHg' }],
  ['酸素飽和度', 41, '60%', '100%', { label: '100%' }],
  ['体重（kg）', 150, '1kg', '150kg', { label: '60kg' }],
])('the wheel for %s', (title, count, first, last, start) => {
  const { items, defaultValue } = wheelOf(title)!;
  expect([items.length, items[0]?.label, items.at(-1)?.label]).toEqual([count, first, last]);
  expect(defaultValue).toMatchObject(start);
});

test('"none of these" of the temperature check stands alone', () => {
  const option = (id: number) => ({ id, title: '', position: id });
  const taps = (...ids: number[]) =>
    ids
      .map(option)
      .reduce<ReturnType<typeof choose>>(
        (chosen, next) => choose(chosen, next, { isBodyTemperature: true }),
        [],
      )
      .map(({ id }) => id);
  expect([taps(1, 2, 166), taps(166, 1), taps(166, 166, 1), taps(1, 2, 1)]).toEqual([[166], [166], [1], [2]]);
});

test('the checks ask only what follows from the answers', () => {
  const answers = [
    { id: 11, title: 'Yes' },
    { id: 12, title: 'No' },
  ];
  const all = [1, 2, 3, 4, 5].map((id) => ({ id, title: '', question_type_id: id < 5 ? 7 : 6, answers }));
  const answer = (option: number, id = 4) => ({
    id,
    choices: [{ id: option, title: '' }],
    freeText: '',
    images: [],
  });
  const ids = (cards: { id: number }[]) => cards.map(({ id }) => id);

  expect(ids(cardsAfterCondition(all, answer(137)))).toEqual([1, 2, 3, 4, 5]);
  expect(ids(cardsAfterCondition(all, answer(136)))).toEqual([1, 2, 3]);
  expect(
    ids(cardsAfterCondition(all, answer(136), toConsultationPatient({ id: 1, attendence_setting: true }))),
  ).toEqual([1, 2, 3, 5]);

  const without = cardsAfterLastGroup(all, all, answer(12));
  expect(ids(cardsAfterLastGroup(without, all, answer(12)))).toEqual([1, 2, 3, 4]);
  expect(ids(cardsAfterLastGroup(without, all, answer(11)))).toEqual([1, 2, 3, 4, 5]);
  expect(ids(cardsAfterLastGroup(all, all, answer(12, 5)))).toEqual([1, 2, 3, 4, 5]);

  const noFirst = [
    { id: 12, title: 'いいえ' },
    { id: 11, title: 'はい' },
  ];
  const japanese = all.map((card) => ({ ...card, answers: noFirst }));
  expect(ids(cardsAfterLastGroup(japanese, japanese, answer(12)))).toEqual([1, 2, 3, 4]);
});

test('the stress check posts the last option of each question and the texts of its last group', () => {
  const entry = (group_position: number, ...titles: string[]): AnsweredQuestion => ({
    title: '',
    questionId: 8,
    answer: {
      id: 8,
      choices: titles.map((title, place) => ({ id: place, title, position: place + 1, point: place })),
      freeText: '',
      images: [],
    },
    que_position: 2,
    group_id: 3,
    group_position,
    questionTypeId: 7,
  });
  const record = stressCheckRecord(
    [entry(1, 'そうだ'), entry(4, 'はい'), entry(4, '腰痛', 'その他')],
    'MiniStressCheck',
    'jp',
  );
  expect(record).toMatchObject({
    version: '2',
    stress_check_language: 'jp',
    ans_text: 'はい , 腰痛 , その他',
  });
  expect(record.stress_check_answers_attributes[2]).toEqual({
    ans_position: 2,
    ans_value: 1,
    group_answer_id: 1,
    group_id: 3,
    ans_text: 'true',
    group_question_id: 8,
    que_position: 2,
  });
});
