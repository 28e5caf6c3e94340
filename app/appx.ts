type Redraw = (count: number) => void;

let count = 0;
let redrawApp: Redraw | undefined;

export const appx = {
  set_fn_redraw(redraw: Redraw) {
    redrawApp = redraw;
  },

  /** Calls the given redraw function, else the app-wide one, with a number that rises with each call. */
  lazy_redraw(redraw?: Redraw) {
    (redraw ?? redrawApp)?.(count++);
  },

  /**
   * Calls a function again when it throws, and gives nothing when every call has thrown. A promise that
   * fails later is not repeated: it is the business of whoever holds it.
   */
  retryable_fn<Result>(fn: () => Result, retries = 2): Result | undefined {
    for (let call = 0; call <= retries; call++) {
      try {
        return fn();
      } catch (error) {
        console.debug(error);
      }
    }
    return undefined;
  },
};
