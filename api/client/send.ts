import { appio } from '@/app/appio';
import { http, type HttpError } from '@/platform/http';
import type { Call, Outcome } from './call';
import type { Description } from './describe';
import { Unanswered } from './Unanswered';

export async function send<Result>(
  { url, options }: Description,
  baseUrl: string,
  { direct, once, bodyOnly }: Pick<Call<Result>, 'direct' | 'once' | 'bodyOnly' | 'result'> = {},
) {
  // Joined as text: some servers are reached with two slashes here, and expect them.
  const request = { ...options, url: baseUrl + url };
  const answer = direct ? http(request) : appio.request(request, once ? [] : undefined);
  const response = await (once ? answer.catch(unanswered(once)) : answer);
  return (bodyOnly ? response.data : response) as Result;
}

const unanswered = (outcome: Outcome) => (error: HttpError) => {
  throw error.response ? error : new Unanswered(outcome, error);
};
