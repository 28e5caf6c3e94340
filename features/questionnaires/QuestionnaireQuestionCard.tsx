import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuestionnaireChoice, QuestionnaireQuestion } from '@/api/rails/questionnaire';
import type { AnswerChoice } from '@/app/stores/consultation';
import { AnswerCard } from '@/ui/answers/AnswerCard';
import { AnswerChoiceRow } from '@/ui/answers/AnswerChoiceRow';
import { AnsweredTexts } from '@/ui/answers/AnsweredTexts';
import { FreeCommentInput } from '@/ui/answers/FreeCommentInput';
import { QuestionRow } from '@/ui/answers/QuestionRow';
import { useChatAnswer, type ChatAnswerProps } from '@/ui/answers/useChatAnswer';
import { RadioRow } from '@/ui/RadioRow';
import { SelectorField } from '@/ui/SelectorField';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';
import { ValueSelectorModal } from '@/ui/ValueSelectorModal';
import { isWritten, NOT_ANSWERED } from './questions';

interface Props extends ChatAnswerProps {
  question: QuestionnaireQuestion;
}

const toChoice = ({ id, answer_text }: QuestionnaireChoice): AnswerChoice => ({ id, title: answer_text });

/** One question of a questionnaire with its answer. */
export function QuestionnaireQuestionCard({ question, ...chat }: Props) {
  const { question_content, question_summary, answer_type, is_required } = question;
  const options = question.questionnaire_answers ?? [];
  const { choices, freeText, change, card } = useChatAnswer(chat);

  const needsComment = (chosen: readonly AnswerChoice[]) =>
    ['checkbox', 'radio'].includes(answer_type) &&
    options.some((option) => option.is_other && chosen.some((choice) => choice.id === option.id));
  const isExplained = !needsComment(choices) || freeText !== '';
  const isGiven = isWritten(question) ? freeText !== '' : choices.length > 0;
  const titles = isWritten(question) ? [freeText] : choices.map(({ title }) => title);

  const choose = (chosen: AnswerChoice[]) =>
    change({ choices: chosen, freeText: needsComment(chosen) ? freeText : '' });
  const isChosen = (option: QuestionnaireChoice) => choices.some((choice) => choice.id === option.id);
  const toggle = (option: QuestionnaireChoice) =>
    choose(
      options
        .filter((one) => isChosen(one) !== (one === option))
        .map(toChoice)
        .sort((one, other) => one.id - other.id),
    );

  function input() {
    switch (answer_type) {
      case 'text':
        return (
          <TextInputField
            placeholder="自由入力欄"
            placeholderColor="gray4"
            value={freeText}
            onChangeText={(text) => change({ freeText: text })}
          />
        );
      case 'multiLine':
        return (
          <FreeCommentInput
            disableLabel
            placeholder="自由入力欄"
            value={freeText}
            onChangeText={(text) => change({ freeText: text })}
          />
        );
      case 'pulldown':
        return <Pulldown question={question} chosen={choices[0]} onChoose={(choice) => choose([choice])} />;
      case 'radio':
        return options.map((option) => (
          <RadioRow key={option.id} isActive={isChosen(option)} onPress={() => choose([toChoice(option)])}>
            {option.answer_text}
          </RadioRow>
        ));
      default:
        return options.map((option) => (
          <AnswerChoiceRow
            key={option.id}
            isActive={isChosen(option)}
            hasCheckbox={answer_type === 'checkbox'}
            onPress={() => (answer_type === 'checkbox' ? toggle(option) : choose([toChoice(option)]))}
          >
            {option.answer_text}
          </AnswerChoiceRow>
        ));
    }
  }

  return (
    <View>
      <QuestionRow>{question_content}</QuestionRow>
      <AnswerCard
        {...card}
        canAnswer={isExplained && (isGiven || !is_required)}
        skippedText={NOT_ANSWERED}
        summary={
          <AnsweredTexts titles={titles} comment={isWritten(question) ? '' : freeText} color="primary" />
        }
      >
        {!!question_summary && <ThemedText style={styles.summary}>{question_summary}</ThemedText>}
        {input()}
        {needsComment(choices) && (
          <FreeCommentInput
            disableLabel
            placeholder="その他コメントはこちら"
            value={freeText}
            onChangeText={(text) => change({ freeText: text })}
          />
        )}
      </AnswerCard>
    </View>
  );
}

interface PulldownProps {
  question: QuestionnaireQuestion;
  chosen?: AnswerChoice;
  onChoose: (choice: AnswerChoice) => void;
}

function Pulldown({ question, chosen, onChoose }: PulldownProps) {
  const [isAsked, setAsked] = useState(false);
  const { question_content, questionnaire_answers: options = [] } = question;
  const items = options.map(({ id, answer_text }) => ({ id, value: answer_text, label: answer_text }));
  return (
    <>
      <SelectorField
        label=""
        isNoneLabel
        accessibilityLabel={`${question_content} ${chosen?.title ?? ''}`.trim()}
        value={chosen && [{ value: chosen.title, label: chosen.title }]}
        mode="picker"
        onPress={() => setAsked(true)}
      />
      <ValueSelectorModal
        visible={isAsked}
        content={{ items, defaultValue: items[0] }}
        onSubmit={({ items: [{ id, label }] }) => {
          setAsked(false);
          onChoose({ id, title: label });
        }}
        onCancel={() => setAsked(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ summary: { marginBottom: 12 } });
