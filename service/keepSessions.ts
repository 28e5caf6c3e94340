import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { accountsIn, sessionsIn } from './session';
import type { State } from './state';

const folder = join(__dirname, '../node_modules/.cache');

/** Whoever is signed in stays so when the service starts again, as it does after each change of its files. */
export function keepSessions(state: State, port: number) {
  const file = join(folder, `tavro-sessions-${port}.json`);
  const ids = new Set(accountsIn(state).map(({ id }) => id));
  for (const [token, id] of readSessions(file)) if (ids.has(id)) sessionsIn(state).set(token, id);

  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // Ctrl-C comes twice, from the terminal and from the watcher: with `once` the second would end the writing.
    process.on(signal, () => {
      mkdirSync(folder, { recursive: true });
      writeFileSync(file, JSON.stringify([...sessionsIn(state)]));
      process.exit();
    });
  }
}

function readSessions(file: string): [string, number][] {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as [string, number][];
  } catch {
    return [];
  }
}
