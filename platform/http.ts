import axios, { isAxiosError, type AxiosResponse } from 'axios';

export type HttpRequest = {
  method: string;
  /** Sent letter for letter: some servers know paths with a doubled slash or unusual escapes. */
  url: string;
  headers?: Record<string, string>;
  params?: Record<string, unknown>;
  data?: string | FormData;
  /** Without a type, a body that is JSON is decoded and any other is given as text. */
  responseType?: 'json' | 'text' | 'bytes';
};

export type HttpResponse<T = unknown> = { status: number; headers: Record<string, string>; data: T };

export class HttpError extends Error {
  name = 'HttpError';
  readonly method: string;
  readonly url: string;

  constructor(
    request: HttpRequest,
    message: string,
    readonly code?: string,
    readonly response?: HttpResponse,
  ) {
    super(message);
    this.method = request.method;
    this.url = request.url;
  }
}

/** Sends one request; rejects with an `HttpError` when no answer comes or its status is outside 200 to 299. */
export async function http<T = unknown>(request: HttpRequest): Promise<HttpResponse<T>> {
  const { method, url, params, data, responseType } = request;
  try {
    const answer = await axios.request<string | ArrayBuffer>({
      adapter: 'xhr', // phones attach files to a form only this way
      method,
      url,
      params,
      paramsSerializer: { encode: encodeURIComponent },
      headers: { ...defaultHeaders(request), ...request.headers },
      data: data ?? null, // without null the library drops the type that a request without a body declares
      responseType: responseType === 'bytes' ? 'arraybuffer' : 'text',
      transformRequest: (body) => body,
      transformResponse: (body) => body,
    });
    return toResponse<T>(answer, responseType);
  } catch (error) {
    if (!isAxiosError(error)) throw new HttpError(request, String(error), 'ERR_BAD_RESPONSE');
    const response =
      error.response && toResponse(error.response, responseType === 'bytes' ? 'bytes' : undefined);
    throw new HttpError(request, error.message, error.code, response);
  }
}

/** The library would call every other body form-encoded; phones refuse a text body without a type. */
function defaultHeaders({ headers = {}, data }: HttpRequest) {
  if (Object.keys(headers).some((name) => name.toLowerCase() === 'content-type')) return undefined;
  return { 'Content-Type': typeof data === 'string' ? 'text/plain;charset=UTF-8' : false };
}

function toResponse<T>(answer: AxiosResponse, responseType: HttpRequest['responseType']): HttpResponse<T> {
  const headers = Object.fromEntries(
    Object.entries(answer.headers).map(([k, v]) => [k.toLowerCase(), String(v)]),
  );
  return { status: answer.status, headers, data: decode(answer.data, responseType) as T };
}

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
