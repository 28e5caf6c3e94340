import { Networking } from 'react-native';

/** Photos and films that were picked, with the copies that were made of them: up to hundreds of MB each */
const picked = /^(ImagePicker|thumbnails|loaded-.*)$|\.(mp4|mov)$/i;

/** The rest of what libraries keep of an account: documents, on Android also pictures and replies of servers */
const received = /^(image_cache|http-cache)$|\.pdf(\.tmp)?$/i;

/** Deletes what the system and the libraries keep of an account on a phone. */
export async function forgetTraces() {
  // Cookies would go out with the next person's requests. Nobody waits for it: a phone without a browser never answers.
  Networking.clearCookies(() => {});
  await deleteFiles(picked, received);
}

/** For the app's start: what was written when it ended is gone, and nobody else would delete its photos and films. */
export const forgetPicked = () => deleteFiles(picked);

async function deleteFiles(...wanted: RegExp[]) {
  const { default: files } = await import('react-native-blob-util');
  const { dirs, ls, unlink } = files.fs;
  // An iPhone has videos that were filmed, or made smaller, in a folder beside that of its documents.
  for (const folder of [dirs.CacheDir, dirs.DocumentDir.replace(/[^/]*$/, 'tmp')]) {
    const names = await ls(folder).catch(() => []);
    const unwanted = names.filter((name) => wanted.some((pattern) => pattern.test(name)));
    await Promise.all(unwanted.map((name) => unlink(`${folder}/${name}`).catch(() => {})));
  }
}
