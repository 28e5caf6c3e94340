/** Hands on the outcome of a call; once the load has been stopped it never does, and the load goes no further. */
export type WhileWanted = <Reply>(call: Promise<Reply>) => Promise<Reply>;

/**
 * Runs a load for an effect, which returns the function that this gives: when the session, the member or the query
 * that the load belongs to has changed, its late replies reach no store. A failed load is logged.
 */
export function load(run: (whileWanted: WhileWanted) => Promise<void>): () => void {
  let wanted = true;
  const whileWanted: WhileWanted = (call) =>
    new Promise((resolve, reject) => {
      call.then(
        (reply) => wanted && resolve(reply),
        (error) => wanted && reject(error),
      );
    });
  run(whileWanted).catch((error) => console.debug('load:', String(error)));
  return () => {
    wanted = false;
  };
}
