// Builds the two apps that the benchmark compares, beside the developer's build.
import { execFileSync } from 'node:child_process';
import '../scripts/web-fonts.mjs';

const apps = [
  { folder: 'release', env: { EXPO_PUBLIC_RELEASE_CHANNEL: 'production', EXPO_PUBLIC_SERVICE_URL: '' } },
  { folder: 'empty', env: { APP_ROOT: 'bench', EXPO_PUBLIC_SERVICE_URL: '' } },
];
for (const { folder, env } of apps) {
  execFileSync(
    process.execPath,
    [
      'node_modules/expo/bin/cli',
      'export',
      '--platform',
      'web',
      '--source-maps',
      '--output-dir',
      `dist/${folder}`,
    ],
    { env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env }, stdio: 'inherit' },
  );
}
