/**
 * Gives a way to run tasks that ignores each one started while another runs, whichever screen starts it, and tells
 * whether it ran.
 */
export function oneAtATime() {
  let isRunning = false;
  return async (task: () => Promise<void>) => {
    if (isRunning) return false;
    isRunning = true;
    try {
      await task();
    } finally {
      isRunning = false;
    }
    return true;
  };
}
