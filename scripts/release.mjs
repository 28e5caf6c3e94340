// `npm run release web`, `android` or `ios`: builds the app for its users, with the settings in settings/README.md.
import { spawn } from 'node:child_process';
import { appendFileSync, chmodSync, existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { foreignSettings } from '../settings/release.js';

// Not a name that Expo reads by itself: a developer's build would reach the real servers.
const settingsFile = '.env.release.local';
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);

const expo = [process.execPath, fileURLToPath(import.meta.resolve('expo/bin/cli'))];
const project = (system) => [...expo, 'prebuild', '--platform', system];
const signing = {
  'store.file': resolve(process.env.ANDROID_KEYSTORE ?? ''),
  'store.password': process.env.ANDROID_KEYSTORE_PASSWORD,
  'key.alias': process.env.ANDROID_KEY_ALIAS,
  'key.password': process.env.ANDROID_KEY_PASSWORD,
};

let isStopped = false;

/** A developer's build would take the native project over, with the release's settings and the passwords of its key. */
function deleteProjectAtTheEnd() {
  process.once('exit', () => rmSync(system, { recursive: true, force: true }));
  // Ctrl+C, or a closed terminal, ends the running step. This process has to outlive that, or the project would stay.
  for (const signal of ['SIGINT', 'SIGHUP']) process.on(signal, () => (isStopped = true));
}

/** Others on the machine may see the arguments of a command, but not read this file. */
function writeSigning() {
  const file = 'android/gradle.properties';
  const escaped = (value = '') =>
    value.replace(/[^\w./-]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);
  const lines = Object.entries(signing).map(
    ([name, value]) => `\nandroid.injected.signing.${name}=${escaped(value)}`,
  );
  chmodSync(file, 0o600);
  appendFileSync(file, `${lines.join('')}\n`);
}

const bundle = 'dist/Tavro.aab';
const archive = 'dist/Tavro.xcarchive';

function takeBundle() {
  mkdirSync('dist', { recursive: true });
  renameSync('android/app/build/outputs/bundle/release/app-release.aab', bundle);
}

const releases = {
  web: {
    steps: [
      [process.execPath, 'scripts/web-fonts.mjs'],
      [...expo, 'export', '--platform', 'web', '--output-dir', 'dist/release-web'],
    ],
    result: 'dist/release-web',
  },
  android: {
    steps: [
      deleteProjectAtTheEnd,
      project('android'),
      writeSigning,
      [
        ...['./android/gradlew', '--project-dir', 'android'],
        // Checking so many modules for a release takes more than Expo's project grants it.
        '-Dorg.gradle.jvmargs=-Xmx4g -XX:MaxMetaspaceSize=1g',
        'bundleRelease',
      ],
      takeBundle,
    ],
    result: bundle,
  },
  ios: {
    steps: [
      deleteProjectAtTheEnd,
      project('ios'),
      [
        'xcodebuild',
        ...['-workspace', 'ios/Tavro.xcworkspace', '-scheme', 'Tavro', '-configuration', 'Release'],
        ...['-destination', 'generic/platform=iOS', '-archivePath', archive],
        ...['-allowProvisioningUpdates', 'archive'],
      ],
    ],
    result: archive,
  },
};

const system = process.argv[2];
const release = Object.hasOwn(releases, system ?? '') && releases[system];
if (!release) {
  console.error(`Name the system: npm run release ${Object.keys(releases).join('|')}`);
  process.exit(1);
}

const env = {
  ...process.env,
  NODE_ENV: 'production',
  EXPO_PUBLIC_RELEASE_CHANNEL: process.env.EXPO_PUBLIC_RELEASE_CHANNEL || 'production',
  RELEASE_SYSTEM: system,
  EXPO_NO_GIT_STATUS: '1',
  EXPO_NO_TELEMETRY: '1',
};
for (const name of foreignSettings(system, env.EXPO_PUBLIC_RELEASE_CHANNEL)) delete env[name];
for (const step of release.steps) {
  if (typeof step === 'function') {
    step();
    continue;
  }
  const [command, ...args] = step;
  const status = await new Promise((end) => {
    const running = spawn(command, args, { env, stdio: 'inherit' });
    running.on('exit', end);
    running.on('error', ({ message }) => end(console.error(`${command} could not start: ${message}`)));
  });
  // Expo calls it a success when it is stopped.
  if (isStopped || status !== 0) process.exit(status || 1);
}
console.log(`\nThe release is in ${release.result}`);
