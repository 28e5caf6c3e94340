import { appio } from '@/app/appio';
import { http } from '@/platform/http';
import type { Call } from './call';
import type { Description } from './describe';

export async function send<Result>(
  { url, options }: Description,
  baseUrl: string,
  { direct, bodyOnly }: Pick<Call<Result>, 'direct' | 'bodyOnly' | 'result'> = {},
) {
  // Joined as text: some servers are reached with two slashes here, and expect them.
  const request = { ...options, url: baseUrl + url };
  const response = await (direct ? http(request) : appio.request(request));
  return (bodyOnly ? response.data : response) as Result;
}
