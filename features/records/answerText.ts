import type { CheckAnswer } from '@/api/rails/dailyChecks';

/** A stored answer with its comment; several chosen options stand one a line. */
export function answerText(
  { answer, additional_comment: comment }: Omit<CheckAnswer, 'question'>,
  commentLabel: string,
): string {
  const isList = answer?.includes(',');
  const lines = isList
    ? answer
        .split(',')
        .map((option) => option.trim())
        .filter(Boolean)
        .map((option) => `・${option}`)
    : [answer];
  const label = isList ? commentLabel.replace(/ *([:：]) */, '$1') : commentLabel;
  return [...lines, comment && label + comment].filter(Boolean).join('\n');
}
