import dayjs from 'dayjs';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { DiseaseQuestion } from '@/api/rails/diseases';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { AnswerChoice, AnswerImage, AnswerRecord } from '@/app/stores/consultation';
import { BodyMarkAnswer } from '@/ui/answers/BodyMarkAnswer';
import { ChoiceAnswer } from '@/ui/answers/ChoiceAnswer';
import { ImageAnswer } from '@/ui/answers/ImageAnswer';
import { MediaAnswer } from '@/ui/answers/MediaAnswer';
import { NestedChoiceAnswer } from '@/ui/answers/NestedChoiceAnswer';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { MIDNIGHT_ID } from '@/ui/answers/valueItems';
import { ValuePickerAnswer } from '@/ui/answers/ValuePickerAnswer';
import { VitalSignAnswer } from '@/ui/answers/VitalSignAnswer';

export type AnswerHandler = (
  answer: AnswerRecord,
  answerIndex: number,
  questionTitle: string,
  questionId: number,
  que_position: number,
  group_id: number,
  group_position: number,
  questionTypeId: number,
) => void;

interface Props {
  diseaseSet: DiseaseQuestion;
  questionTypeId: number;
  questionId: number;
  questionIndex: number;
  /** The answer held for this question; absent while it is unanswered. */
  defaultAnswer?: AnswerRecord;
  isBodyTemperature?: boolean;
  isStressCheck?: boolean;
  onSubmit: AnswerHandler;
  /** Called once, when the card first shows. */
  onAnimationStart?: () => void;
  /** Called with the question's type when an option is tapped. */
  scrollToBottomForSelectableQuestion?: (questionTypeId: number) => void;
}

/** One question of a questionnaire with the answer card that its type calls for. */
export function QuestionCard({ diseaseSet, onAnimationStart, ...answerProps }: Props) {
  const onFirstShow = useRef(onAnimationStart);
  useEffect(() => {
    onFirstShow.current?.();
  }, []);
  return (
    <View>
      <QuestionRow>{diseaseSet.title}</QuestionRow>
      <AnswerOfType diseaseSet={diseaseSet} {...answerProps} />
    </View>
  );
}

function AnswerOfType({
  diseaseSet,
  questionTypeId,
  questionId,
  questionIndex,
  defaultAnswer,
  isBodyTemperature = false,
  isStressCheck = false,
  onSubmit,
  scrollToBottomForSelectableQuestion,
}: Props) {
  const report = (
    { choices = [], freeText = '', images = [] }: Partial<AnswerRecord>,
    title: string,
    id: number,
    [que_position, group_id, group_position] = [0, 0, 0],
  ) =>
    onSubmit(
      { id, choices, freeText, images },
      questionIndex,
      title,
      id,
      que_position,
      group_id,
      group_position,
      questionTypeId,
    );
  const reportImages = (images: AnswerImage[], freeText: string, title: string, id: number) =>
    report({ images, freeText }, title, id);
  const reportChoices = (choices: AnswerChoice[], freeText: string, title: string, id: number) =>
    report({ choices, freeText }, title, id);

  const shared = { title: diseaseSet.title, questionId };
  const choiceProps = {
    ...shared,
    choices: diseaseSet.answers ?? [],
    defaultChoices: defaultAnswer?.choices,
    defaultFreeText: defaultAnswer?.freeText,
    isBodyTemperature,
    scrollToBottomOnSingleClick: () => scrollToBottomForSelectableQuestion?.(questionTypeId),
  };
  const mediaProps = {
    ...shared,
    freeText: true,
    defaultImages: defaultAnswer?.images,
    defaultFreeText: defaultAnswer?.freeText,
    onSubmit: reportImages,
  };

  switch (questionTypeId) {
    case QuestionTypeId.photo:
      return <ImageAnswer {...mediaProps} />;
    case QuestionTypeId.media:
      return <MediaAnswer {...mediaProps} />;
    case QuestionTypeId.severalOptions:
    case QuestionTypeId.oneOption:
      return (
        <ChoiceAnswer
          {...choiceProps}
          single={questionTypeId === QuestionTypeId.oneOption}
          que_position={diseaseSet.que_position}
          group_id={diseaseSet.group_id}
          group_position={diseaseSet.group_position}
          freeText={!isStressCheck}
          isStressCheck={isStressCheck}
          onSubmit={(choices, freeText, title, id, ...positions) =>
            report({ choices, freeText }, title, id, positions)
          }
        />
      );
    case QuestionTypeId.severalDetails:
    case QuestionTypeId.severalDetailsToo:
    case QuestionTypeId.oneDetail:
      return (
        <NestedChoiceAnswer
          {...choiceProps}
          single={questionTypeId === QuestionTypeId.oneDetail}
          freeText={questionTypeId === QuestionTypeId.oneDetail}
          onSubmit={reportChoices}
        />
      );
    case QuestionTypeId.values:
    case QuestionTypeId.valuesToo: {
      const preset = isBodyTemperature && questionId === TIME_QUESTION ? currentHour() : undefined;
      return (
        <ValuePickerAnswer
          {...choiceProps}
          defaultChoices={choiceProps.defaultChoices ?? preset}
          freeText
          onSubmit={reportChoices}
        />
      );
    }
    case QuestionTypeId.vitalSigns:
      return <VitalSignAnswer {...choiceProps} onSubmit={reportChoices} />;
    case QuestionTypeId.bodyMarks:
      return (
        <BodyMarkAnswer
          {...shared}
          choices={diseaseSet.sub_question ?? []}
          defaultChoices={defaultAnswer?.choices}
          onSubmit={(choices, title, id) => report({ choices }, title, id)}
        />
      );
    default:
      return null;
  }
}

/** The temperature check's question about the time of measurement. */
const TIME_QUESTION = 2;

/** That question opens with the present hour, which counts only once the user confirms it. */
function currentHour(): AnswerChoice[] {
  const now = dayjs();
  return [{ id: 2, position: 2, tempId: MIDNIGHT_ID + now.hour(), title: now.format('HH:00') }];
}
