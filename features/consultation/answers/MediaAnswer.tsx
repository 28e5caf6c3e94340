import { useState } from 'react';
import type { AnswerImage } from '../questions';
import { AnswerCard, lookOf } from './AnswerCard';
import { AnsweredComment } from './AnsweredComment';
import { FreeCommentInput } from './FreeCommentInput';

interface Props {
  title: string;
  questionId: number;
  /** Shows the comment box. */
  freeText?: boolean;
  /** The photos and videos of the earlier answer; an empty list is an answer too. */
  defaultImages?: readonly AnswerImage[];
  defaultFreeText?: string;
  disabled?: boolean;
  onSubmit: (images: AnswerImage[], comment: string, title: string, questionId: number) => void;
}

/** A comment with photos or videos. */
export function MediaAnswer({
  title,
  questionId,
  freeText = false,
  defaultImages,
  defaultFreeText = '',
  disabled = false,
  onSubmit,
}: Props) {
  const [images, setImages] = useState<readonly AnswerImage[]>(defaultImages ?? []);
  const [comment, setComment] = useState(defaultFreeText);
  return (
    <AnswerCard
      firstLook={lookOf(defaultImages && [defaultImages, defaultFreeText])}
      canAnswer={comment !== ''}
      disabled={disabled}
      onAnswer={() => onSubmit([...images], comment, title, questionId)}
      onSkip={() => {
        setImages([]);
        setComment('');
        onSubmit([], '', title, questionId);
      }}
      summary={<AnsweredComment>{comment}</AnsweredComment>}
    >
      {freeText && (
        <FreeCommentInput
          disableLabel
          placeholder="その他コメントはこちら"
          defaultValue={comment}
          onChangeText={setComment}
        />
      )}
    </AnswerCard>
  );
}
