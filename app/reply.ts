import type { Outcome } from '@/api/client/call';
import { Unanswered } from '@/api/client/Unanswered';
import type { ApiEnvelope } from '@/api/rails/rows';
import { HttpError } from '@/platform/http';

/** What a server answers when it doesn't do what it was asked; `message` is meant for the user and may be empty. */
export class Refusal extends Error {
  override name = 'Refusal';
  /** Only a part was refused: what was loaded before it stays. */
  isPartial = false;

  /** Some servers list the faults of a record in place of a message. */
  constructor(message?: unknown) {
    super(typeof message === 'string' ? message : '');
  }
}

/** Whether a failed call got an answer at all: if not, nobody knows what became of it. */
export const wasAnswered = (error: unknown) =>
  error instanceof Refusal || (error instanceof HttpError && error.isAnswered);

interface Envelope {
  /** Some servers leave it out of what is read. */
  status?: number;
  message?: string;
}

interface Reply<Answer> {
  data: Answer;
  /** What a call has changed that is sent once */
  once?: Outcome;
}

/** One odd row in a list must not take the screen down that draws it, nor keep the others from it. */
const withoutHoles = <Answer extends Envelope>(answer: Answer) =>
  Object.fromEntries(
    Object.entries(answer).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.filter((row) => row !== null) : value,
    ]),
  ) as Answer;

/**
 * What the server says, be it yes or no: for a caller that has a word of its own for a refusal. An empty page, or a
 * gateway's word that it is busy, says nothing of what became of the call.
 */
export function wordOf<Answer>({ data, once }: Reply<Answer>): Answer {
  if (data && typeof data === 'object') return data;
  throw once ? new Unanswered(once, data) : new Error('No answer');
}

/** The whole answer, unless the server refuses: by a status of 0 or, as HTTP does, of 400 and more. */
export function answerOf<Answer extends Envelope>(reply: Reply<Answer>): Answer {
  const answer = withoutHoles(wordOf(reply));
  const { status = 1 } = answer;
  if (status === 0 || status >= 400) throw new Refusal(answer.message);
  return answer;
}

/** For a call whose answer says nothing more, and may be empty. */
export const notRefused = ({ data }: { data?: Envelope }) => void answerOf({ data: { ...data } });

/**
 * The whole answer of a call that writes, or may find nothing: it was carried out only if its status says so. That is 1;
 * online care and the schools' checks have 200 for what was read, and 204 and 201 for what was saved.
 */
export function accepted<Answer extends Envelope>(reply: Reply<Answer>, success = 1): Answer {
  const answer = answerOf(reply);
  // Neither yes nor no: whoever sent what must not happen twice is told to look before they try again.
  if (answer.status === undefined && reply.once) throw new Unanswered(reply.once, answer);
  if (answer.status !== success) throw new Refusal(answer.message);
  return answer;
}

function given<Value>(value: Value | undefined, { message }: Envelope): Value {
  if (value === undefined) throw new Refusal(message);
  return value;
}

/** What was asked for, which needs no status. Without it there is a `Refusal`, which `showRequestError` tells. */
export function resultOf<Result>(reply: Reply<ApiEnvelope<Result>>): Result {
  const answer = answerOf(reply);
  return given(answer.result, answer);
}

/** The same for a list, which a server may leave out when it is empty. A word in its place, without a status, refuses. */
export function listOf<Row>(reply: Reply<ApiEnvelope<Row[]>>): Row[] {
  const answer = answerOf(reply);
  return given(answer.result ?? (answer.status || !answer.message ? [] : undefined), answer);
}
