import { http, HttpError, type HttpRequest, type HttpResponse } from '@/platform/http';
import { wait } from '@/platform/wait';
import { appconf } from './appconf';
import { debug_send_log, withoutSecrets } from './netErrorLog';

export const appio = {
  /**
   * Sends a request and, when it fails, sends it again after each of the delays, ms; not where no answer came for so
   * long that it was given up: whoever waits for it has waited enough.
   * The caller sees the last failure, which also goes to the network-error log.
   */
  async request<T = unknown>(
    request: HttpRequest,
    repeatAfter: readonly number[] = appconf.retry_interval,
  ): Promise<HttpResponse<T>> {
    const started = Date.now();
    const delays = [...repeatAfter];
    const address = `${request.method} ${withoutSecrets(request.url)}`;
    if (appconf.print_request) console.debug('request: ', new Date(started).toISOString(), address);

    for (;;) {
      try {
        const answer = await http<T>(request);
        if (appconf.print_request) console.debug((Date.now() - started) / 1000, address);
        return answer;
      } catch (error) {
        const delay = delays.shift();
        if (delay === undefined || isTimeout(error)) {
          debug_send_log(request.url, error);
          throw error;
        }
        await wait(delay);
      }
    }
  },
};

const isTimeout = (error: unknown) => error instanceof HttpError && error.code === 'ECONNABORTED';
