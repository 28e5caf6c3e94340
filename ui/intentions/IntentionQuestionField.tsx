import { IntentionQuestionType, type IntentionQuestion } from '@/api/rails/onlineMedical';
import type { IntentionFrameProps } from './IntentionFrame';
import { IntentionQuestionCheckbox } from './IntentionQuestionCheckbox';
import { IntentionQuestionSelect } from './IntentionQuestionSelect';
import type { IntentionAnswerEntry } from './intentionRules';

export interface IntentionQuestionProps extends Pick<IntentionFrameProps, 'savedAt' | 'saving'> {
  question: IntentionQuestion;
  entry: IntentionAnswerEntry;
  onChange: (entry: IntentionAnswerEntry) => void;
}

/** A question about the care in old age; nothing for a kind that the app doesn't know. */
export function IntentionQuestionField(props: IntentionQuestionProps) {
  switch (props.question.question_type) {
    case IntentionQuestionType.SELECT:
      return <IntentionQuestionSelect {...props} />;
    case IntentionQuestionType.CHECKBOX:
      return <IntentionQuestionCheckbox {...props} />;
    default:
      return null;
  }
}
