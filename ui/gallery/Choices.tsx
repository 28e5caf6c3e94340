import { useState } from 'react';
import { DropDown } from '@/ui/DropDown';
import { IntentionQuestionField } from '@/ui/intentions/IntentionQuestionField';
import { toEntry, type IntentionAnswerEntry } from '@/ui/intentions/intentionRules';
import { RadioRow } from '@/ui/RadioRow';
import { StarRatingRow } from '@/ui/StarRatingRow';
import { ThemedText } from '@/ui/ThemedText';
import { ToggleSwitch } from '@/ui/ToggleSwitch';
import { Page } from './Page';
import { Sample } from './Sample';

const answers = ['良くなった', '変わらない', '悪くなった'];
const languages = ['オリジナル', 'English', 'Tiếng Việt', 'Português'].map((label) => ({
  label,
  value: label,
}));

const wish = {
  title: '最期の時間をどこで過ごしたいですか？',
  display_order: 1,
  intention_answers: [
    { id: 1, title: '自宅' },
    { id: 2, title: 'その他', is_comment_allowed: true, is_comment_required: true },
  ],
};

export function Choices() {
  const [isOn, setOn] = useState(true);
  const [answer, setAnswer] = useState(answers[0]);
  const [wishes, setWishes] = useState<Record<number, IntentionAnswerEntry>>({});
  const [rating, setRating] = useState<number>();
  const [language, setLanguage] = useState<string>();
  return (
    <Page>
      <Sample name="ToggleSwitch">
        <ToggleSwitch label="病院" value={isOn} onChange={setOn} />
        <ToggleSwitch label="クリニック" weight="normal" value={false} disabled onChange={() => {}} />
      </Sample>
      <Sample name="IntentionQuestionField: one answer, or several">
        {['select', 'checkbox'].map((question_type, id) => (
          <IntentionQuestionField
            key={question_type}
            question={{ ...wish, id, question_type }}
            entry={wishes[id] ?? toEntry({ id })}
            onChange={(entry) => setWishes((held) => ({ ...held, [id]: entry }))}
          />
        ))}
      </Sample>
      <Sample name="RadioRow">
        {answers.map((text) => (
          <RadioRow key={text} isActive={text === answer} onPress={() => setAnswer(text)}>
            {text}
          </RadioRow>
        ))}
      </Sample>
      <Sample name="StarRatingRow">
        <StarRatingRow label="アプリの使いやすさ" onChange={setRating} />
        <ThemedText size="s3">{rating}</ThemedText>
      </Sample>
      <Sample name="DropDown: at rest and busy">
        <DropDown
          items={languages}
          value={language}
          placeholder="Translation（翻訳）"
          onChoose={({ value }) => setLanguage(value)}
        />
        <DropDown
          items={languages}
          value="English"
          placeholder="Translation（翻訳）"
          isBusy
          onChoose={() => {}}
        />
      </Sample>
    </Page>
  );
}
