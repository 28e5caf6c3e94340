/** Gives a way to run tasks that ignores each one started while another runs, whichever screen starts it. */
export function oneAtATime() {
  let isRunning = false;
  return async (task: () => Promise<void>) => {
    if (isRunning) return;
    isRunning = true;
    try {
      await task();
    } finally {
      isRunning = false;
    }
  };
}
