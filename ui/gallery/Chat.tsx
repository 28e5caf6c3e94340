import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import type { AnswerOption } from '@/api/rails/diseases';
import type { AnswerChoice } from '@/app/stores/consultation';
import { ChatDateAnswer } from '@/ui/answers/ChatDateAnswer';
import { ChatCheckListAnswer, ChatChoiceListAnswer } from '@/ui/answers/ChatListAnswers';
import { ChatPickerAnswer } from '@/ui/answers/ChatPickerAnswer';
import { FaceScaleAnswer } from '@/ui/answers/FaceScaleAnswer';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import type { ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { TextButton } from '@/ui/TextButton';
import { ValueSelectorModal } from '@/ui/ValueSelectorModal';
import { Page } from './Page';
import { Sample } from './Sample';

const options = (...titles: string[]): AnswerOption[] =>
  titles.map((title, index) => ({ id: index + 1, title }));
const symptoms = options('せき', '頭痛', 'その他');
const faces = ['最悪', '悪い', '普通', '良い', 'とても良い'].map((title, index) => ({
  id: 187 - index,
  title,
}));
const days = options('1', '2', '3', '4', '5', '6').map(({ id, title }) => ({
  id,
  label: title,
  value: title,
}));

interface Held {
  choices: AnswerChoice[];
  freeText: string;
  isSkip: boolean;
}

const cards: { question: string; Answer: (chat: ChatAnswerProps) => ReactNode }[] = [
  {
    question: '体温を教えてください。',
    Answer: (chat) => (
      <ChatPickerAnswer {...chat} choices={[{ id: 1, title: '' }]} chatbotType="Temperature" />
    ),
  },
  {
    question: '気になる症状はありますか？',
    Answer: (chat) => <ChatCheckListAnswer {...chat} choices={symptoms} freeText />,
  },
  {
    question: '一番つらいのはどれですか？',
    Answer: (chat) => (
      <ChatChoiceListAnswer
        {...chat}
        choices={symptoms}
        freeText
        needsComment={([chosen]) => chosen?.id === 3}
      />
    ),
  },
  {
    question: '今の気分はどうですか？',
    Answer: (chat) => <FaceScaleAnswer {...chat} choices={faces} />,
  },
  {
    question: 'いつからですか？',
    Answer: (chat) => <ChatDateAnswer {...chat} choices={[]} isQuestionRequired={false} />,
  },
];

/** A chat as the checks hold it: cards come one by one, and the last answered one can be changed. */
export function Chat() {
  const [answers, setAnswers] = useState<Held[]>([]);
  const [reopened, setReopened] = useState(-1);
  const [isWheelOpen, setWheelOpen] = useState(false);
  return (
    <Page>
      <Sample name="Answers of a chat" ground="#f2f2f2">
        {cards.slice(0, answers.length + 1).map(({ question, Answer }, place) => {
          const held = answers.at(place);
          return (
            <View key={question}>
              <QuestionRow>{question}</QuestionRow>
              <Answer
                title={question}
                questionId={place + 1}
                isOpen={!held || reopened === place + 1}
                defaultChoices={held?.choices}
                defaultFreeText={held?.freeText}
                isSkipQuestion={held?.isSkip}
                isEditButtonDisable={place + 1 < answers.length}
                onClickIsSentStatus={setReopened}
                onSubmit={(choices, freeText, _title, _questionId, isSkip) =>
                  setAnswers((all) => [
                    ...all.slice(0, place),
                    { choices, freeText, isSkip },
                    ...all.slice(place + 1),
                  ])
                }
              />
            </View>
          );
        })}
      </Sample>
      <Sample name="ValueSelectorModal" row>
        <TextButton onPress={() => setWheelOpen(true)}>Value</TextButton>
      </Sample>
      <ValueSelectorModal
        content={{ items: days, defaultValue: days[0] }}
        visible={isWheelOpen}
        onSubmit={() => setWheelOpen(false)}
        onCancel={() => setWheelOpen(false)}
      />
    </Page>
  );
}
