import { appio } from '@/app/appio';
import { http, type HttpError } from '@/platform/http';
import { asTyped } from './asTyped';
import type { Call, Outcome } from './call';
import type { Description } from './describe';
import { lookAnew } from './lostReplies';
import { withinSession } from './SessionEnded';
import { Unanswered } from './Unanswered';

export async function send<Result>(
  { url, options }: Description,
  baseUrl: string,
  { direct, once, bodyOnly }: Pick<Call<Result>, 'direct' | 'once' | 'bodyOnly' | 'result'> = {},
) {
  // Joined as text: some servers are reached with two slashes here, and expect them.
  const request = { ...options, url: baseUrl + url };
  const answer = direct ? http(request) : appio.request(request, once ? [] : undefined);
  const response = await withinSession(once ? answer.catch(unanswered(once)) : answer);
  const data = asTyped(response.data);
  return (bodyOnly ? data : { ...response, data }) as Result;
}

const unanswered = (outcome: Outcome) => async (error: HttpError) => {
  if (error.response) throw error;
  // Whoever is told to look at it first must not find what was there before.
  await lookAnew(outcome);
  throw new Unanswered(outcome, error);
};
