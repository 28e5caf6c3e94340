import dayjs from 'dayjs';
import { View } from 'react-native';
import type { DiseaseQuestion } from '@/api/rails/diseases';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { BodyMarkAnswer } from '@/ui/answers/BodyMarkAnswer';
import { ChatCheckListAnswer, ChatChoiceListAnswer } from '@/ui/answers/ChatListAnswers';
import { ImageAnswer } from '@/ui/answers/ImageAnswer';
import { MediaAnswer } from '@/ui/answers/MediaAnswer';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { commentTexts } from '@/ui/answers/texts';
import type { ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { MIDNIGHT_ID } from '@/ui/answers/valueItems';
import { ValuePickerAnswer } from '@/ui/answers/ValuePickerAnswer';
import { VitalSignAnswer } from '@/ui/answers/VitalSignAnswer';

interface Props extends ChatAnswerProps {
  question: DiseaseQuestion;
  isBodyTemperature: boolean;
  isStressCheck: boolean;
  onTapOption: () => void;
}

/** Questions of the temperature check, and the options that ask for an explanation there */
const TIME_QUESTION = 2;
const OPTIONAL_QUESTION = 4;
const POOR_CONDITION_QUESTION = 6;
const explainedQuestions = [POOR_CONDITION_QUESTION, 9];
const unwellOptions = [161, 178];

/** One question of a questionnaire with the answer card that its type calls for. */
export const QuestionCard = (props: Props) => (
  <View>
    <QuestionRow>{props.question.title}</QuestionRow>
    <AnswerOfType {...props} />
  </View>
);

function AnswerOfType({ question, isBodyTemperature, isStressCheck, onTapOption, ...chat }: Props) {
  const { poorConditionFreeComment } = useScreenTexts(commentTexts);
  const { id, question_type_id: type, answers: choices = [], sub_question = [] } = question;
  const card = { ...chat, color: 'primary' } as const;
  const list = { ...card, choices, scrollToBottomOnSingleClick: onTapOption };

  switch (type) {
    case QuestionTypeId.photo:
      return <ImageAnswer {...card} />;
    case QuestionTypeId.media:
      return <MediaAnswer {...card} />;
    case QuestionTypeId.severalOptions:
    case QuestionTypeId.oneOption:
      return (
        <ChatCheckListAnswer
          {...list}
          single={type === QuestionTypeId.oneOption}
          freeText={!isStressCheck}
          isBodyTemperature={isBodyTemperature}
          size="m1"
        />
      );
    case QuestionTypeId.severalDetails:
    case QuestionTypeId.severalDetailsToo:
    case QuestionTypeId.oneDetail: {
      const isExplained = explainedQuestions.includes(id);
      const needsComment = ([chosen]: readonly AnswerChoice[]) =>
        isExplained && unwellOptions.some((option) => option === chosen?.id);
      return (
        <ChatChoiceListAnswer
          {...list}
          single={type === QuestionTypeId.oneDetail}
          freeText={type === QuestionTypeId.oneDetail}
          placeholderComment={
            isBodyTemperature && id === POOR_CONDITION_QUESTION ? poorConditionFreeComment : undefined
          }
          needsComment={isBodyTemperature && id !== OPTIONAL_QUESTION ? needsComment : undefined}
        />
      );
    }
    case QuestionTypeId.values:
    case QuestionTypeId.valuesToo:
      return (
        <ValuePickerAnswer
          {...card}
          choices={choices}
          preset={isBodyTemperature && id === TIME_QUESTION ? currentHour() : undefined}
          freeText={!isBodyTemperature}
        />
      );
    case QuestionTypeId.vitalSigns:
      return <VitalSignAnswer {...card} choices={choices} />;
    case QuestionTypeId.bodyMarks:
      return <BodyMarkAnswer {...card} choices={sub_question} />;
    default:
      return null;
  }
}

/** That question opens with the present hour, which counts only once the user confirms it. */
function currentHour(): AnswerChoice[] {
  const now = dayjs();
  return [{ id: 2, position: 2, tempId: MIDNIGHT_ID + now.hour(), title: now.format('HH:00') }];
}
