import { IntentionQuestionType } from '@/api/rails/onlineMedical';
import { IntentionQuestionCheckbox } from './IntentionQuestionCheckbox';
import { IntentionQuestionSelect } from './IntentionQuestionSelect';
import type { IntentionQuestionProps } from './useIntentionAnswer';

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
