import dayjs from 'dayjs';
import { View } from 'react-native';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChatDateAnswer } from '@/ui/answers/ChatDateAnswer';
import { ChatCheckListAnswer, ChatChoiceListAnswer } from '@/ui/answers/ChatListAnswers';
import { ChatPickerAnswer } from '@/ui/answers/ChatPickerAnswer';
import { firstIds, type ChatbotType } from '@/ui/answers/chatWheels';
import { FaceScaleAnswer } from '@/ui/answers/FaceScaleAnswer';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import type { ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import type { ChatbotQuestion } from './chatCheck';
import { commentHints, hintOf } from './commentHints';

interface Props extends ChatAnswerProps {
  question: ChatbotQuestion;
  chatbotType: ChatbotType;
  onTapOption: () => void;
}

/** Options that must be explained. */
const explained = [161, 29, 178, 182, 188, 189, 214, 215];
const needsComment = ([chosen]: readonly AnswerChoice[]) => explained.some((option) => option === chosen?.id);

/** The question about the time of measurement, by the kind of the check. */
const timeQuestion: Record<ChatbotType, number> = { Temperature: 2, HealthCondition: 3 };

/** It opens with the present hour, which counts only once the user confirms it. */
function currentHour(chatbotType: ChatbotType): AnswerChoice[] {
  const id = timeQuestion[chatbotType];
  const now = dayjs();
  const tempId = firstIds[chatbotType].時間 + now.hour();
  return [{ id, position: id, tempId, title: now.format('HH:00') }];
}

/** One question of a check with the answer card that its type calls for. */
export function ChatQuestionCard({ question, chatbotType, onTapOption, ...card }: Props) {
  const hints = useScreenTexts(commentHints);
  const { id, title, question_type_id: type, answers: choices, placeholder_comment } = question;
  const hint = hintOf(id);
  const chat = { ...card, choices };
  const list = {
    ...chat,
    placeholderComment: placeholder_comment,
    scrollToBottomOnSingleClick: onTapOption,
  };
  const isTemperature = chatbotType === 'Temperature';

  function answerOfType() {
    switch (type) {
      case QuestionTypeId.severalOptions:
      case QuestionTypeId.oneOption:
        return (
          <ChatCheckListAnswer
            {...list}
            single={type === QuestionTypeId.oneOption}
            freeText
            isBodyTemperature={isTemperature}
          />
        );
      case QuestionTypeId.severalDetails:
      case QuestionTypeId.severalDetailsToo:
      case QuestionTypeId.oneDetail:
        return (
          <ChatChoiceListAnswer
            {...list}
            single={type === QuestionTypeId.oneDetail}
            freeText={type === QuestionTypeId.oneDetail && isTemperature}
            placeholderComment={placeholder_comment || (hint && hints[hint])}
            needsComment={isTemperature && hint ? needsComment : undefined}
          />
        );
      case QuestionTypeId.values:
      case QuestionTypeId.valuesToo:
        return (
          <ChatPickerAnswer
            {...chat}
            preset={id === timeQuestion[chatbotType] ? currentHour(chatbotType) : undefined}
            chatbotType={chatbotType}
          />
        );
      case QuestionTypeId.faceScale:
        return (
          <FaceScaleAnswer
            {...chat}
            choices={[...choices].sort((one, other) => other.id - one.id)}
            placeholderComment={placeholder_comment}
          />
        );
      case QuestionTypeId.date:
        return <ChatDateAnswer {...chat} />;
      default:
        return null;
    }
  }
  return (
    <View>
      <QuestionRow isShowFuri={card.isShowFuri}>{title}</QuestionRow>
      {answerOfType()}
    </View>
  );
}
