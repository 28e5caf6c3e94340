import type { ReactNode } from 'react';
import type { AnswerChoice } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import type { FontSizeToken } from '@/ui/theme';
import { AnswerCard } from './AnswerCard';
import { AnsweredTexts } from './AnsweredTexts';
import { FreeCommentInput } from './FreeCommentInput';
import { commentTexts } from './texts';
import type { ChatAnswer } from './useChatAnswer';

interface Props {
  answer: ChatAnswer;
  canAnswer: boolean;
  /** Shows the comment box. */
  freeText?: boolean;
  placeholderComment?: string;
  isCommentCompulsary?: boolean;
  /** Of the answered card */
  size?: FontSizeToken;
  /** The options */
  children: ReactNode;
}

/** "Throat：hoarse ,sore" where an option has some of its own */
const titleOf = ({ title, sub_answers: chosen }: AnswerChoice) =>
  chosen?.length ? `${title}：${chosen.map((child) => child.title).join(' ,')}` : title;

/** A card of a chat with options and a comment. */
export function CommentedAnswerCard({
  answer,
  canAnswer,
  freeText = false,
  placeholderComment,
  isCommentCompulsary,
  size,
  children,
}: Props) {
  const { choices, freeText: comment, change, card, isShowFuri } = answer;
  const { freeCommentLabel } = useScreenTexts(commentTexts);
  return (
    <AnswerCard
      {...card}
      canAnswer={canAnswer}
      summary={
        <AnsweredTexts
          titles={choices.map(titleOf)}
          comment={comment}
          color={card.color === 'white' ? 'primary' : 'white'}
          size={size}
          isShowFuri={isShowFuri}
        />
      }
    >
      {children}
      {freeText && (
        <FreeCommentInput
          disableLabel
          placeholder={placeholderComment || freeCommentLabel}
          defaultValue={comment}
          onChangeText={(text) => change({ freeText: text })}
          isCommentCompulsary={isCommentCompulsary}
          isShowFuri={isShowFuri}
        />
      )}
    </AnswerCard>
  );
}
