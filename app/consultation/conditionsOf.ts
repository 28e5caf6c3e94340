import type { DiseaseLists } from '@/api/rails/diseases';
import type { ApiEnvelope } from '@/api/rails/rows';
import { answerOf } from '@/app/reply';

/** For who takes a refusal for the session's end: an answer that holds neither one nor the conditions is a failed load. */
export function conditionsOf(reply: { data: ApiEnvelope<DiseaseLists> }): DiseaseLists {
  const { result } = answerOf(reply);
  if (!result) throw new Error('No conditions');
  return result;
}
