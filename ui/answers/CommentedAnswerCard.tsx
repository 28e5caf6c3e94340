import type { ReactNode } from 'react';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { AnswerCard } from './AnswerCard';
import { AnsweredTexts } from './AnsweredTexts';
import { FreeCommentInput } from './FreeCommentInput';
import { commentTexts } from './texts';
import type { ChatAnswer } from './useChatAnswer';

interface Props {
  answer: Pick<ChatAnswer, 'choices' | 'freeText' | 'change' | 'card'>;
  canAnswer: boolean;
  /** Shows the comment box. */
  freeText?: boolean;
  placeholderComment?: string;
  isCommentCompulsary?: boolean;
  isShowFuri?: boolean;
  /** The options */
  children: ReactNode;
}

/** A card of a chat with options and a comment. */
export function CommentedAnswerCard({
  answer,
  canAnswer,
  freeText = false,
  placeholderComment,
  isCommentCompulsary,
  isShowFuri,
  children,
}: Props) {
  const { choices, freeText: comment, change, card } = answer;
  const { freeCommentLabel } = useScreenTexts(commentTexts);
  return (
    <AnswerCard
      {...card}
      canAnswer={canAnswer}
      summary={
        <AnsweredTexts
          titles={choices.map(({ title }) => title)}
          comment={comment}
          color={card.color === 'white' ? 'primary' : 'white'}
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
