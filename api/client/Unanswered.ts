import type { Outcome } from './call';

/** A call that is sent once got no answer: it may have been carried out all the same. */
export class Unanswered extends Error {
  override name = 'Unanswered';

  constructor(
    readonly outcome: Outcome,
    override readonly cause: unknown,
  ) {
    super('No answer came');
  }
}
