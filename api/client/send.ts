import { http, type HttpError } from '@/platform/http';
import { appio } from './appio';
import { asTyped } from './asTyped';
import type { Call, Outcome } from './call';
import { changed } from './changes';
import type { Description } from './describe';
import { withinSession } from './SessionEnded';
import { Unanswered } from './Unanswered';

export async function send<Result>(
  { url, options }: Description,
  baseUrl: string,
  { direct, once, repeats, bodyOnly }: Partial<Call<Result>> = {},
) {
  // Joined as text: some servers are reached with two slashes here, and expect them.
  const request = { ...options, url: baseUrl + url };
  const answer = direct ? http(request) : appio.request(request, once ? [] : undefined);
  const outcome = once ?? (repeats === true ? undefined : repeats);
  const response = await withinSession(outcome ? followed(answer, outcome, Boolean(once)) : answer);
  const data = asTyped(response.data);
  return (bodyOnly ? data : { ...response, data, once }) as Result;
}

/** Whatever comes of the call, what shows its outcome is read anew: a refusal means that this was out of date. */
async function followed<Answer>(answer: Promise<Answer>, outcome: Outcome, isOnce: boolean) {
  const reread = answer.catch(() => {}).then(() => changed(outcome));
  try {
    return await answer;
  } catch (error) {
    const { isAnswered, isUnsent } = error as HttpError;
    if (!isOnce || isAnswered || isUnsent) throw error;
    // Whoever is told to look at it first must not find what was there before.
    await reread;
    throw new Unanswered(outcome, error);
  }
}
