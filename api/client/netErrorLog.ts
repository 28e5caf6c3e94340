import { device } from '@/platform/device';
import { http, HttpError } from '@/platform/http';
import { appconf } from './appconf';

interface LogEntry {
  /** The failed request's address, or a tag that names the failing step. */
  url: string;
  error: unknown;
}

const flushDelay = 5000;

let queue: LogEntry[] = [];
let flushPending = false;
let patientId: number | string = 0;

/** The patient named in the log's address: that of the last sign-in, also after a log-out. */
export function set_patientId(id: number | string | undefined) {
  patientId = id ?? 0;
}

/** Queues one failure; five seconds after the first, all of them are posted together. */
export function debug_send_log(url: string, failure: unknown) {
  queue.push({ url: withoutSecrets(url), error: describe(failure) });
  if (flushPending) return;
  flushPending = true;
  setTimeout(flush, flushDelay);
}

/**
 * An address fit for logs: of its query only plain numbers stay, no codes and nothing that people typed. An `auth_id`
 * alone opens a person's record.
 */
export function withoutSecrets(url: string) {
  return url.replace(/([?&](?:auth_id=|[^=&#]*=(?!\d+(?:[&#]|$))))[^&#]+/g, '$1***');
}

function describe(failure: unknown) {
  if (!(failure instanceof HttpError)) return String(failure);
  const { message, code, method, url, response } = failure;
  return { message, code, method, url: withoutSecrets(url), status: response?.status };
}

async function flush() {
  flushPending = false;
  const batch = queue;
  queue = [];
  if (appconf.print_request) console.debug('debug log:', batch);
  if (!appconf.url_ulog || !appconf.send_debug_info) return;

  const url = [appconf.url_ulog, 'organization', device.os, appconf.mode_name, patientId, 'neterr'].join('/');
  try {
    // Not through the request wrapper: a failed post would log itself.
    await http({
      method: 'POST',
      url,
      headers: { 'Content-Type': 'application/json' },
      data: JSON.stringify(batch),
    });
  } catch (error) {
    if (appconf.print_request) console.debug('send debug log error:', error);
  }
}
