import type { ApiEnvelope, ResultsEnvelope } from '@/api/rails/rows';
import { HttpError } from '@/platform/http';

/** What a server answers when it doesn't do what it was asked; `message` is meant for the user and may be empty. */
export class Refusal extends Error {
  override name = 'Refusal';
  /** Only a part was refused: what was loaded before it stays. */
  isPartial = false;
}

/** Whether a failed call got an answer at all: if not, nobody knows what became of it. */
export const wasAnswered = (error: unknown) =>
  error instanceof Refusal || (error instanceof HttpError && error.response !== undefined);

interface Envelope {
  status: number;
  message?: string;
}

/** One odd row in a list must not take the screen down that draws it, nor keep the others from it. */
function withoutHoles<Answer extends Envelope>(answer: Answer): Answer {
  const lists = Object.entries(answer).filter(
    (entry): entry is [string, unknown[]] => Array.isArray(entry[1]) && entry[1].some(isHole),
  );
  if (!lists.length) return answer;
  return {
    ...answer,
    ...Object.fromEntries(lists.map(([name, list]) => [name, list.filter((row) => !isHole(row))])),
  };
}
const isHole = (row: unknown) => row === null || row === undefined;

const answerOf =
  (...successes: number[]) =>
  <Answer extends Envelope>({ data }: { data: Answer }): Answer => {
    // The makers of vaccines come with a status in text.
    if (!data || !successes.includes(Number(data.status))) throw new Refusal(data?.message ?? '');
    return withoutHoles(data);
  };

/** A success without what it was asked for is none. */
function given<Value>(value: Value | null | undefined, { message }: Envelope): Value {
  if (value === undefined || value === null) throw new Refusal(message ?? '');
  return value;
}

/** The whole answer, for calls whose success says it all; throws a `Refusal` when there is none. */
export const accepted = answerOf(1);

/** The result of a reply; throws a `Refusal`, which `showRequestError` tells, when there is none. */
export function resultOf<Result>(reply: { data: ApiEnvelope<Result> }): Result {
  const answer = accepted(reply);
  return given(answer.result, answer);
}

/** The same for a list, which a server leaves out when it is empty. */
export const listOf = <Row>(reply: { data: ApiEnvelope<Row[]> }) => accepted(reply).result ?? [];

/** The same for the replies that hold `results`. */
export function resultsOf<Results>(reply: { data: ResultsEnvelope<Results> }): Results {
  const answer = accepted(reply);
  return given(answer.results, answer);
}

/** The same for online care; its calls that save may answer without a result. */
export const onlineAccepted = answerOf(200, 204);
/** For a call that saves, where anything else means that nothing was. */
export const onlineSaved = answerOf(204);
export function onlineResultOf<Result>(reply: { data: Envelope & { result?: Result } }): Result {
  const answer = onlineAccepted(reply);
  return given(answer.result, answer);
}
export const onlineListOf = <Row>(reply: { data: Envelope & { result?: Row[] } }) =>
  onlineAccepted(reply).result ?? [];

/** The same for the health checks, whose answers hold their fields beside the status. */
export const healthResultOf = answerOf(200);
/** For the one that saves, which may come with a 200 and a word why nothing was saved. */
export const healthSaved = answerOf(201);
