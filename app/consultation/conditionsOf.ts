import type { DiseaseLists } from '@/api/rails/diseases';
import type { ApiEnvelope } from '@/api/rails/rows';
import { answerOf } from '@/app/reply';

/** Without conditions the load has failed. It is no `Refusal`, which the callers take for the end of the session. */
export function conditionsOf(reply: { data: ApiEnvelope<DiseaseLists> }): DiseaseLists {
  const { result } = answerOf(reply);
  if (!result) throw new Error('No conditions');
  return result;
}
