import type { ConsultationQuestionAnswer } from '@/api/rails/consultationDetail';
import type { DiseaseQuestion } from '@/api/rails/diseases';
import type { AnswerChoice, AnsweredQuestion, AnswerImage } from '@/app/stores/consultation';
import { FREE_CONSULTATION } from './freeQuestions';
import { NO_ANSWER, QuestionTypeId } from './questions';

/** The answers of an earlier consultation, each at its question's place; a question without one leaves a hole. */
export function restoreAnswers(
  questions: readonly DiseaseQuestion[],
  questionSet: readonly ConsultationQuestionAnswer[],
): (AnsweredQuestion | undefined)[] {
  return questions.map((question, index) => {
    const place = questionSet.findIndex((stored) => stored.question_id === question.id);
    const stored = questionSet[place];
    if (!stored) return undefined;
    const freeText = question.disease_id === FREE_CONSULTATION ? stored.answer_text : stored.comment;
    return {
      title: stored.question_text,
      questionId: stored.question_id,
      answer: {
        id: stored.id,
        freeText: freeText && freeText !== NO_ANSWER ? freeText : '',
        images: imagesOf(stored),
        choices: choicesOf(question, stored, place + 1),
      },
      que_position: index,
      group_id: 0,
      group_position: 0,
      questionTypeId: question.question_type_id,
    };
  });
}

function imagesOf({ answer_images = [], answer_videos = [] }: ConsultationQuestionAnswer): AnswerImage[] {
  return [
    ...answer_images.map(({ id, a_image }) => ({ id, uri: a_image, type: 'image' as const })),
    ...answer_videos.map(({ id, a_video }) => ({ id, uri: a_video, type: 'video' as const })),
  ];
}

function choicesOf(
  { question_type_id, answers = [], sub_question = [] }: DiseaseQuestion,
  { id, answer_text, consultation_answers = [] }: ConsultationQuestionAnswer,
  position: number,
): AnswerChoice[] {
  const options = answers.length ? answers : sub_question.flatMap((picture) => picture.answers);
  // One text for each chosen option, in the order in which they were chosen. A single one may hold commas: "2,3杯".
  const texts = consultation_answers.length > 1 ? (answer_text ?? '').split(',') : [answer_text];
  const isWritten = [QuestionTypeId.values, QuestionTypeId.valuesToo, QuestionTypeId.oneDetail].some(
    (type) => type === question_type_id,
  );
  return options.flatMap((option) =>
    consultation_answers.flatMap((chosen, place) => {
      if (chosen.answer_id !== option.id) return [];
      const sub_answers = (chosen.consultation_sub_answers ?? [])
        .filter(({ sub_answer }) => sub_answer)
        .map((sub) => ({ id: sub.sub_answer_id, title: sub.answer_text }));
      return {
        tempId: id,
        id: option.id,
        title: (isWritten && texts[place]) || option.title,
        position,
        ...(sub_answers.length > 0 && { sub_answers }),
      };
    }),
  );
}
