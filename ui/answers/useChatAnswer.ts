import { useState } from 'react';
import type { AnswerRecord } from '@/app/stores/consultation';
import type { AnswerCardProps } from './AnswerCard';

/** What a card reports. A skipped question has no choices, no text and no images. */
export type Answer = Omit<AnswerRecord, 'id'>;

export const noAnswer: Answer = { choices: [], freeText: '', images: [] };

export const isSkipped = ({ choices, freeText, images }: Answer) =>
  !choices.length && freeText === '' && !images.length;

/**
 * What a chat gives each of its answers. The chat holds what was confirmed and knows which card is open: the newest
 * one, or an earlier one whose pencil was tapped.
 */
export interface ChatAnswerProps {
  isOpen: boolean;
  /** The confirmed answer, if there is one. */
  answer?: Answer;
  canSkip?: boolean;
  /** The answer can't be changed any more. */
  isFixed?: boolean;
  /** Readings over kanji */
  isShowFuri?: boolean;
  /** The answered card */
  color?: AnswerCardProps['color'];
  onSubmit: (answer: Answer) => void;
  /** Told that the card opens again, or closes since it was answered. */
  setOpen: (isOpen: boolean) => void;
}

type Change = Partial<Answer> | ((now: Answer) => Partial<Answer>);

/** What is chosen and typed in a card until it is confirmed. `preset` stands there before the first answer. */
export function useChatAnswer(
  {
    isOpen,
    answer,
    canSkip = false,
    isFixed = false,
    isShowFuri = false,
    color = 'white',
    onSubmit,
    setOpen,
  }: ChatAnswerProps,
  preset?: Partial<Answer>,
) {
  const held = answer ?? { ...noAnswer, ...preset };
  const [draft, setDraft] = useState<Answer>();
  const [wasOpen, setWasOpen] = useState(isOpen);
  // A card that closes unconfirmed, because another was answered, shows the answer that counts again.
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    setDraft(undefined);
  }
  const now = (isOpen && draft) || held;

  const submit = (change: Partial<Answer> = {}) => {
    setOpen(false);
    onSubmit({ ...now, ...change });
  };
  return {
    ...now,
    change: (change: Change) =>
      setDraft((draft = held) => ({ ...draft, ...(typeof change === 'function' ? change(draft) : change) })),
    submit,
    isShowFuri,
    /** For the `AnswerCard` around it. */
    card: {
      look: isOpen ? 'open' : isSkipped(held) ? 'skipped' : 'answered',
      isDraft: draft !== undefined && JSON.stringify(draft) !== JSON.stringify(held),
      isFixed,
      color,
      onAnswer: () => submit(),
      onSkip: canSkip ? () => submit(noAnswer) : undefined,
      onReopen: () => setOpen(true),
    } satisfies Partial<AnswerCardProps>,
  };
}

export type ChatAnswer = ReturnType<typeof useChatAnswer>;
