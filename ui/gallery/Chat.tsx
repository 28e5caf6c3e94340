import { useState, type ReactNode } from 'react';
import type { AnswerOption } from '@/api/rails/diseases';
import { ChatCards } from '@/ui/answers/ChatCards';
import { ChatDateAnswer } from '@/ui/answers/ChatDateAnswer';
import { ChatCheckListAnswer, ChatChoiceListAnswer } from '@/ui/answers/ChatListAnswers';
import { ChatPickerAnswer } from '@/ui/answers/ChatPickerAnswer';
import { FaceScaleAnswer } from '@/ui/answers/FaceScaleAnswer';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import type { Answer, ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { useChatCards } from '@/ui/answers/useChatCards';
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
    Answer: (chat) => <ChatDateAnswer {...chat} choices={[]} canSkip />,
  },
];

/** A chat as the checks hold it: cards come one by one, and the last answered one can be changed. */
export function Chat() {
  const [answers, setAnswers] = useState<Answer[]>([]);
  const chat = useChatCards(answers.length);
  const [isWheelOpen, setWheelOpen] = useState(false);
  return (
    <Page>
      <Sample name="Answers of a chat" ground="#f2f2f2">
        <ChatCards
          chat={chat}
          questions={cards}
          idOf={({ question }) => question}
          titleOf={({ question }) => question}
        >
          {({ question, Answer }, place, card) => (
            <>
              <QuestionRow>{question}</QuestionRow>
              <Answer
                {...card}
                answer={answers[place]}
                onSubmit={(answer) =>
                  setAnswers((all) => [...all.slice(0, place), answer, ...all.slice(place + 1)])
                }
              />
            </>
          )}
        </ChatCards>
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
