import { useState } from 'react';
import type { AnswerImage } from '@/app/stores/consultation';
import { lookOf } from './AnswerCard';

export interface MediaAnswerProps {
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

/** An answer of pictures and a comment while it is made, and what its `AnswerCard` needs. */
export function useMediaDraft(props: MediaAnswerProps) {
  const { title, questionId, defaultImages, defaultFreeText = '', disabled = false, onSubmit } = props;
  const [images, setImages] = useState<readonly AnswerImage[]>(defaultImages ?? []);
  const [comment, setComment] = useState(defaultFreeText);
  return {
    images,
    setImages,
    comment,
    setComment,
    card: {
      firstLook: lookOf(defaultImages && [defaultImages, defaultFreeText]),
      disabled,
      onAnswer: () => onSubmit([...images], comment, title, questionId),
      onSkip: () => {
        setImages([]);
        setComment('');
        onSubmit([], '', title, questionId);
      },
    },
  };
}
