import { Hono } from 'hono';
import type { Env } from './env';
import { ok, plain, refuse } from './envelope';
import {
  freeQuestion,
  generalConditions,
  masters,
  partConditions,
  stressChecks,
  type Condition,
} from './seeds/conditions';
import { questionsOf, questionTypes, type Option, type Question } from './seeds/questions';
import { signedIn } from './session';

const searchable = [...generalConditions, ...partConditions].flatMap((one) => one.sub_diseases ?? [one]);

export const diseases = new Hono<Env>()
  .get('/disease_list', signedIn, (c) => {
    const { age_type_id, gender_type_id } = c.req.query();
    const fits = ({ age, notFor }: Condition) =>
      (!age_type_id || !age || age === Number(age_type_id)) &&
      (!gender_type_id || notFor === undefined || notFor !== Number(gender_type_id));
    return ok(c, {
      master_disease_list: masters,
      general_disease_list: generalConditions.filter(fits).map(asRow),
      disease_list: partConditions,
      free_question: freeQuestion,
      stress_check: stressChecks.short,
      stress_check_57: stressChecks.full,
    });
  })
  .get('/disease_metrics', signedIn, (c) => {
    const text = (c.req.query('search_text') ?? '').trim();
    const hits = searchable.filter(({ name, keywords = '' }) => `${name} ${keywords}`.includes(text));
    return plain(c, {
      // A hit has an id of its own; the condition that it leads to stands in `disease_id`.
      disease_metrics: hits.map((one) => ({ ...asRow(one), id: 50_000 + one.id, disease_id: one.id })),
    });
  })
  .get('/diseases/:id/questions', signedIn, (c) => {
    const id = Number(c.req.param('id'));
    return searchable.some((one) => one.id === id)
      ? ok(c, { questions: questionsOf(id).map((question, place) => asQuestion(id, question, place)) })
      : refuse(c, 'この症状に対応する問診がありません。');
  });

export function findCondition(id: number) {
  return [...searchable, ...freeQuestion].find((one) => one.id === id);
}

function asRow({ keywords, age, notFor, ...row }: Condition) {
  return row;
}

function asQuestion(disease_id: number, question: Question, place: number) {
  const question_id = disease_id * 100 + place + 1;
  let lastId = question_id * 1000;
  const asAnswer = (option: string | Option, index: number) => {
    const { sub = [], ...given } = typeof option === 'string' ? { title: option } : option;
    return {
      id: ++lastId,
      question_id,
      position: index + 1,
      ...given,
      sub_answers: sub.map((title) => ({ id: ++lastId, title })),
    };
  };
  return {
    id: question_id,
    title: question.title,
    disease_id,
    question_type_id: question.type,
    question_type: { id: question.type, title: questionTypes[question.type] },
    position: place + 1,
    parent_id: 0,
    image: '',
    answers: question.options?.map(asAnswer) ?? [],
    sub_question:
      question.pictures?.map(({ image, title, parts }) => ({ image, title, answers: parts.map(asAnswer) })) ??
      [],
  };
}
