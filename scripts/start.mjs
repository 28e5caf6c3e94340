// `npm start`: the local service and the app in the browser, in one terminal.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import './web-fonts.mjs';

const port = process.env.PORT ?? '4010';
const probe = createServer().listen(Number(port), '127.0.0.1');
try {
  await once(probe, 'listening');
} catch (error) {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${port} is taken, perhaps by another start. Elsewhere: PORT=${Number(port) + 1} npm start -- --port 8082`
      : error.message,
  );
  process.exit(1);
}
probe.close();

const service = `http://127.0.0.1:${port}`;
const env = {
  ...process.env,
  PORT: port,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_QR_CODE: '1',
  EXPO_PUBLIC_RELEASE_CHANNEL: process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? 'development',
  EXPO_PUBLIC_SERVICE_URL: process.env.EXPO_PUBLIC_SERVICE_URL ?? service,
};

console.log(`
  Tavro opens in your browser in a moment.
  Demo account   09012345678, password Tavro12345
  Local service  ${service}   (its requests: ${service}/dev/requests)
  Android        run "adb reverse tcp:${port} tcp:${port} && npm run android" in a second terminal
`);

// Expo Go lacks the app's native code: there is no code to scan, and the key "a" opens what `npm run android` installed.
const expo = ['node_modules/expo/bin/cli', 'start', '--web', '--localhost', '--dev-client', '--scheme='];

// Started without a wrapper in between, so that stopping this script stops both.
const run = (...args) => spawn(process.execPath, args, { env, stdio: 'inherit' });
const children = [
  // Starts anew when one of its files changes.
  run('--watch', '--watch-preserve-output', '--import', 'tsx', 'service/main.ts'),
  run(...expo, ...process.argv.slice(2)),
];

const stop = (code) => {
  for (const child of children) child.kill();
  process.exit(code);
};
for (const child of children) child.on('exit', (code) => stop(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => stop(0));
