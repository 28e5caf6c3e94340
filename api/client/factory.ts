import { BASE_PATH } from './BaseAPI';
import type { Call } from './call';
import { describe, type Settings } from './describe';
import { send } from './send';

type Rows = Record<string, (...args: never[]) => Call>;
type Group<R extends Rows> = {
  [Name in keyof R]: R[Name] extends (...args: infer Args) => Call<infer Result>
    ? (...args: Args) => Promise<Result>
    : never;
};

/** Makes the factory of a client group from its table: one function an operation, from arguments to the call. */
export const factory =
  <R extends Rows>(rows: R) =>
  (settings: Settings = {}, basePath: string = BASE_PATH) =>
    Object.fromEntries(
      Object.entries<(...args: unknown[]) => Call>(rows as never).map(([name, row]) => [
        name,
        async (...args: unknown[]) => {
          const call = row(...args);
          return send(describe(name, call, settings), basePath, call);
        },
      ]),
    ) as Group<R>;
