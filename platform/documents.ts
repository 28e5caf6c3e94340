/** What the app's cache holds of an account: documents, photos and videos; on Android also pictures and replies of servers. */
const ofAccount = /^(ImagePicker|thumbnails|image_cache|http-cache)$|\.(pdf|mp4)(\.tmp)?$/;

/** Deletes the documents that a phone keeps of an account. */
export async function forgetDocuments() {
  const { default: files } = await import('react-native-blob-util');
  const { dirs, ls, unlink } = files.fs;
  const documents = (await ls(dirs.CacheDir)).filter((name) => ofAccount.test(name));
  await Promise.all(documents.map((name) => unlink(`${dirs.CacheDir}/${name}`)));
}
