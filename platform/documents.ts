/** Deletes the documents that `PdfView` keeps on a phone. */
export async function forgetDocuments() {
  const { default: files } = await import('react-native-blob-util');
  const { dirs, ls, unlink } = files.fs;
  const documents = (await ls(dirs.CacheDir)).filter((name) => /\.pdf(\.tmp)?$/.test(name));
  await Promise.all(documents.map((name) => unlink(`${dirs.CacheDir}/${name}`)));
}
