import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

export type HttpRequest = {
  method: string;
  /** Sent letter for letter: some servers know paths with a doubled slash or unusual escapes. */
  url: string;
  headers?: Record<string, string>;
  data?: string | FormData;
  /** Without a type, a body that is JSON is decoded and any other but a web page is given as text. */
  responseType?: 'json' | 'text' | 'bytes';
};

export type HttpResponse<T = unknown> = { status: number; headers: Record<string, string>; data: T };

export class HttpError extends Error {
  name = 'HttpError';
  readonly method: string;
  // Private: a printed error never shows what people searched for, or what a server knows of them.
  readonly #url: string;
  readonly #response?: HttpResponse;

  constructor(
    request: HttpRequest,
    message: string,
    readonly code?: string,
    response?: HttpResponse,
  ) {
    super(message);
    this.method = request.method;
    this.#url = request.url;
    this.#response = response;
  }

  get url() {
    return this.#url;
  }
  /** What the server answered, if it did. */
  get response() {
    return this.#response;
  }
  /** Without an answer nobody knows what became of the request. With 502 and 504 a gateway says that it got none. */
  get isAnswered() {
    return this.#response !== undefined && ![502, 504].includes(this.#response.status);
  }
  /** Without a network the request has never left: it can be sent again. */
  get isUnsent() {
    return this.code === 'ERR_UNSENT';
  }
}

/** Milliseconds after which a request without an answer has failed. */
const patience = 20_000;
/** The same for a form since it last moved on: it may carry a video over a slow network. */
const uploadPatience = 60_000;

/** Sends one request; rejects with an `HttpError` when no answer comes or its status is outside 200 to 299. */
export function http<T = unknown>(request: HttpRequest): Promise<HttpResponse<T>> {
  const { method, url, data, responseType } = request;
  return new Promise((resolve, reject) => {
    // Phones attach files to a form only this way.
    const exchange = new XMLHttpRequest();
    const fail = (message: string, code: string, response?: HttpResponse) =>
      reject(new HttpError(request, message, code, response));

    exchange.onload = () => {
      const { status } = exchange;
      const isRefused = status < 200 || status >= 300;
      try {
        const body = exchange.response as string | ArrayBuffer;
        const response = {
          status,
          headers: headersOf(exchange),
          data: decode(body, isRefused && responseType !== 'bytes' ? undefined : responseType),
        };
        if (isRefused) {
          fail(`Request failed with status code ${status}`, codeOf(status), response);
        } else if (!responseType && isPage(response.data)) {
          // A gateway's log-in or error page, which knows nothing of the app's session or data.
          fail('A web page came in place of data', 'ERR_BAD_RESPONSE');
        } else resolve(response as HttpResponse<T>);
      } catch (error) {
        fail(String(error), 'ERR_BAD_RESPONSE');
      }
    };
    const giveUp = () => fail(`timeout of ${exchange.timeout}ms exceeded`, 'ECONNABORTED');
    exchange.ontimeout = giveUp;
    // Browsers know it beforehand, and only then: a network that is gone by now may have carried the request.
    const isOffline = navigator.onLine === false;
    const startedAt = Date.now();
    exchange.onerror = () => {
      // On Android a time-out is an error like a lost connection: only the text in place of an answer tells them apart.
      const reason = exchange.responseType === 'text' ? exchange.responseText : '';
      if (reason === 'timeout') return giveUp();
      // Some browsers overlook a network over which requests do arrive. Without one they fail within some 20 ms.
      // On Android `modules/http-client` knows it.
      const isUnsent = (isOffline && Date.now() - startedAt < 300) || reason === 'unsent';
      fail('Network Error', isUnsent ? 'ERR_UNSENT' : 'ERR_NETWORK');
    };
    exchange.onabort = () => fail('Request aborted', 'ECONNABORTED');

    try {
      exchange.open(method.toUpperCase(), url);
      // An upload listener has a browser send a preflight, as our headers do; the translation service answers none.
      if (data instanceof FormData && request.headers) {
        const { movesOn, ends } = giveUpOnceStill(() => exchange.abort());
        exchange.upload.onprogress = ({ loaded }) => movesOn(loaded);
        exchange.onloadend = ends;
      } else exchange.timeout = patience;
      exchange.responseType = responseType === 'bytes' ? 'arraybuffer' : 'text';
      for (const [name, value] of Object.entries(headersFor(request))) exchange.setRequestHeader(name, value);
      exchange.send(data ?? null);
    } catch (error) {
      fail(String(error), 'ERR_BAD_REQUEST');
    }
  });
}

const uploads = new Set<string>();
/** Whether a form is on its way, which may carry photos. */
export const isUploading = () => uploads.size > 0;

/**
 * For what takes minutes over a slow network. A limit for the whole of it would cut off a long video, or keep a few words
 * waiting as long as one.
 */
export function giveUpOnceStill(giveUp: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const movesOn = (sentBytes = 0) => {
    // Up to 2 MB of them still wait in the system: for minutes at 128 kbit/s, the speed once a month's data is used up.
    const inSystem = Math.min(sentBytes, 2_000_000) / 10;
    clearTimeout(timer);
    timer = setTimeout(giveUp, uploadPatience + inSystem);
  };
  movesOn();
  // A phone that goes dark meanwhile may lose it. Each has a name of its own, so that none ends this for another.
  const name = String(Math.random());
  const awake = activateKeepAwakeAsync(name).catch(() => {});
  uploads.add(name);
  const ends = () => {
    uploads.delete(name);
    clearTimeout(timer);
    awake.then(() => deactivateKeepAwake(name)).catch(() => {});
  };
  return { movesOn, ends };
}

function headersFor({ headers = {}, data }: HttpRequest) {
  const all: Record<string, string> = { accept: 'application/json, text/plain, */*' };
  // Phones refuse a text body without a type.
  if (typeof data === 'string') all['content-type'] = 'text/plain;charset=UTF-8';
  for (const [name, value] of Object.entries(headers)) all[name.toLowerCase()] = value;
  // Only who writes the form out knows the boundary that its type names.
  if (data instanceof FormData) delete all['content-type'];
  return all;
}

function headersOf(exchange: XMLHttpRequest): Record<string, string> {
  const lines =
    exchange
      .getAllResponseHeaders()
      ?.trim()
      .split(/[\r\n]+/) ?? [];
  return Object.fromEntries(
    lines.map((line) => {
      const [name = '', ...value] = line.split(':');
      return [name.trim().toLowerCase(), value.join(':').trim()];
    }),
  );
}

const codeOf = (status: number) => (status >= 400 && status < 500 ? 'ERR_BAD_REQUEST' : 'ERR_BAD_RESPONSE');

const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

function decode(body: string | ArrayBuffer, responseType: HttpRequest['responseType']): unknown {
  if (typeof body !== 'string') return new Uint8Array(body);
  if (responseType === 'text') return body;
  try {
    return JSON.parse(body);
  } catch (error) {
    if (responseType === 'json' && body) throw error;
    return body;
  }
}
