import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The path of the first of these programs that the system has. */
export function installed(...names: string[]): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder: string) => names.map((name) => join(folder, name))).find(isExecutable);
}

/** The system's own browser. Without one, the browser that Playwright may have installed is taken. */
export const installedChromium = () =>
  process.env.CHROMIUM_PATH || installed('chromium', 'chromium-browser', 'google-chrome');

function isExecutable(path: string) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
