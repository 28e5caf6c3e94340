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
  /** The photo of the earlier answer; an empty list is an answer too. */
  defaultImages?: readonly AnswerImage[];
  defaultFreeText?: string;
  disabled?: boolean;
  onSubmit: (images: AnswerImage[], comment: string, title: string, questionId: number) => void;
}

/** One photo with a comment. */
export function ImageAnswer({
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
      canAnswer={images.length > 0}
      disabled={disabled}
      onAnswer={() => onSubmit([...images], comment, title, questionId)}
      onSkip={() => {
        setImages([]);
        setComment('');
        onSubmit([], '', title, questionId);
      }}
      pencil="below"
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
