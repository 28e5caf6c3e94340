import { accepted, answerOf, listOf, notRefused, Refusal, resultOf, wasAnswered } from './reply';

const refusal = new Refusal('満員です');
const { message } = refusal;

function outcome(read: () => unknown) {
  try {
    return read();
  } catch (error) {
    return error;
  }
}

test.each<[answer: object, result: unknown, list: unknown, written: unknown]>([
  [{ status: 1, result: [7] }, [7], [7], true],
  [{ status: 1, message }, refusal, [], true],
  // Without a status it is read by what it holds, and nothing was written.
  [{ result: [7], message }, [7], [7], refusal],
  [{}, new Refusal(), [], new Refusal()],
  [{ message }, refusal, refusal, refusal],
  [{ status: 200, result: [7], message }, [7], [7], refusal],
  // What a refusal holds is nobody's.
  [{ status: 0, result: [], message }, refusal, refusal, refusal],
  [{ status: 422, result: [], message }, refusal, refusal, refusal],
  [{ status: 0, message: { city: ['taken'] } }, new Refusal(), new Refusal(), new Refusal()],
])('%j holds %p, or the list %p; written: %p', (answer, result, list, written) => {
  const reply = { data: answer as { status?: number; result?: number[] } };
  expect(outcome(() => resultOf(reply))).toEqual(result);
  expect(outcome(() => listOf(reply))).toEqual(list);
  expect(outcome(() => Boolean(accepted(reply)))).toEqual(written);
});

test('what was written has its own word for it at some servers, and odd rows are left out', () => {
  const reply = { data: { status: 201, result: [null, 7], message } };
  expect(accepted(reply, 201).result).toEqual([7]);
  expect(() => accepted(reply, 204)).toThrow(refusal);
});

test.each([null, '', 'Service busy'])('%j is no answer, and no refusal either', (text) => {
  const reply = { data: text as unknown as object };
  expect(wasAnswered(outcome(() => answerOf(reply)))).toBe(false);
  expect(() => notRefused(reply)).not.toThrow();
});
