import { Networking } from 'react-native';

/**
 * What libraries keep of an account among a phone's temporary files: documents, photos and videos; on Android also
 * pictures, replies of servers, and photos on their way from one server to another.
 */
const ofAccount =
  /^(ImagePicker|thumbnails|image_cache|http-cache|RequestBodyUtil.*)$|\.(pdf|mp4|mov)(\.tmp)?$/i;

/** Deletes what the system and the libraries keep of an account on a phone. */
export async function forgetTraces() {
  // Cookies would go out with the next person's requests. Nobody waits for it: a phone without a browser never answers.
  Networking.clearCookies(() => {});
  const { default: files } = await import('react-native-blob-util');
  const { dirs, ls, unlink } = files.fs;
  // An iPhone has videos that were filmed, or made smaller, in a folder beside that of its documents.
  for (const folder of [dirs.CacheDir, dirs.DocumentDir.replace(/[^/]*$/, 'tmp')]) {
    const names = (await ls(folder).catch(() => [])).filter((name) => ofAccount.test(name));
    await Promise.all(names.map((name) => unlink(`${folder}/${name}`).catch(() => {})));
  }
}
