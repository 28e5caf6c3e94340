/** The account that a call was made for was signed out meanwhile: its outcome belongs to nobody, and nobody is told. */
export class SessionEnded extends Error {
  override name = 'SessionEnded';
}

let ended = 0;

export const endSession = () => void (ended += 1);

/** Hands on the outcome of a call, unless a log-out came before it. */
export function withinSession<Reply>(call: Promise<Reply>): Promise<Reply> {
  const before = ended;
  return call.finally(() => {
    if (ended !== before) return Promise.reject(new SessionEnded());
  });
}
