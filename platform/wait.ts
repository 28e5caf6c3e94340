export const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** For what knows no end of its own: fails once it has taken so long, ms. */
export function inTime<Result>(call: Promise<Result>, limit: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer came in time')), limit);
  });
  return Promise.race([call, end]).finally(() => clearTimeout(timer));
}
