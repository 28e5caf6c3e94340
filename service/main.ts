import { keepSessions } from './keepSessions';
import { startService } from './startService';
import type { State } from './state';

const port = Number(process.env.PORT ?? 4010);
const state: State = new Map();

startService({ port, state }).then(
  ({ url }) => {
    keepSessions(state, port);
    console.log(`The local service runs at ${url}`);
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? 'The port is taken. Name another one: PORT=4011 npm run service'
        : `The service could not start: ${error.message}`,
    );
    process.exitCode = 1;
  },
);
