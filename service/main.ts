import { startService } from './startService';

startService({ port: Number(process.env.PORT ?? 4010) }).then(
  ({ url }) => console.log(`Tavro runs at ${url}`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? 'The port is taken. Name another one: PORT=4011 npm run service'
        : `The service could not start: ${error.message}`,
    );
    process.exitCode = 1;
  },
);
