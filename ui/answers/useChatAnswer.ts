import { useState } from 'react';
import type { AnswerChoice } from '@/app/stores/consultation';
import type { AnswerCardProps } from './AnswerCard';

/**
 * What a chat gives each of its answers. The chat holds what was confirmed and knows which card is open: the newest
 * one, or an earlier one whose pencil was tapped, until it is confirmed or another card is answered.
 */
export interface ChatAnswerProps<Choice extends AnswerChoice = AnswerChoice> {
  title: string;
  questionId: number;
  isOpen: boolean;
  /** The confirmed answer, if there is one. */
  defaultChoices?: readonly Choice[];
  defaultFreeText?: string;
  /** The question was skipped. */
  isSkipQuestion?: boolean;
  /** Offers to skip when false. */
  isQuestionRequired?: boolean;
  disabled?: boolean;
  /** The answer can't be changed any more: a green check stands in place of the pencil. */
  isEditButtonDisable?: boolean;
  /** Readings over kanji */
  isShowFuri?: boolean;
  /** The answered card */
  bgColor?: AnswerCardProps['color'];
  onSubmit: (choices: Choice[], freeText: string, title: string, questionId: number, isSkip: boolean) => void;
  /** The question whose card opens again; -1 when it is answered. */
  onClickIsSentStatus: (questionId: number) => void;
}

/** What is chosen and typed in a card until it is confirmed. `preset` stands there before the first answer. */
export function useChatAnswer<Choice extends AnswerChoice>(
  {
    title,
    questionId,
    isOpen,
    defaultChoices,
    defaultFreeText = '',
    isSkipQuestion = false,
    isQuestionRequired = true,
    disabled,
    isEditButtonDisable = false,
    bgColor = 'white',
    onSubmit,
    onClickIsSentStatus,
  }: ChatAnswerProps<Choice>,
  preset: readonly Choice[] = [],
) {
  const held = { choices: defaultChoices ?? preset, freeText: defaultFreeText };
  const [draft, setDraft] = useState(held);
  const [wasOpen, setWasOpen] = useState(isOpen);
  // A card that closes unconfirmed, because another was answered, shows the answer that counts again.
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    setDraft(held);
  }

  const submit = (answer = draft, isSkip = false) => {
    onClickIsSentStatus(-1);
    onSubmit([...answer.choices], answer.freeText, title, questionId, isSkip);
  };
  const look: AnswerCardProps['look'] = isOpen ? 'open' : isSkipQuestion ? 'skipped' : 'answered';
  return {
    ...(isOpen ? draft : held),
    change: (part: Partial<typeof draft>) => setDraft((now) => ({ ...now, ...part })),
    submit,
    /** For the `AnswerCard` around it. */
    card: {
      look,
      disabled,
      color: bgColor,
      pencil: isEditButtonDisable ? 'check' : 'beside',
      onAnswer: () => submit(),
      onSkip: isQuestionRequired ? undefined : () => submit({ choices: [], freeText: '' }, true),
      onReopen: () => onClickIsSentStatus(questionId),
    } satisfies Partial<AnswerCardProps>,
  };
}

export type ChatAnswer = ReturnType<typeof useChatAnswer>;
