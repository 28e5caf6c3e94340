import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { PdfView as PhoneView } from './PdfView';

/**
 * Chrome's list of the pages would take half of the app's width. Browsers that don't tell whether they show PDFs may be
 * too old to find a document by such an address.
 */
const withoutList = navigator.pdfViewerEnabled ? '#navpanes=0' : '';

export const PdfView: typeof PhoneView = ({ uri, onError, style }) => {
  const [page, setPage] = useState<string>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isCurrent = true;
    let address: string | undefined;
    fetchPdf(uri).then(
      (document) => {
        if (isCurrent) setPage((address = URL.createObjectURL(document)) + withoutList);
      },
      () => isCurrent && fail(),
    );
    return () => {
      isCurrent = false;
      setPage(undefined);
      if (address) URL.revokeObjectURL(address);
    };
  }, [uri]);

  return (
    <View style={[{ flex: 1, justifyContent: 'center' }, style]}>
      {/* Browsers show no PDF in a sandboxed frame. */}
      {page ? <iframe src={page} title="PDF" style={{ flex: 1, border: 0 }} /> : <ActivityIndicator />}
    </View>
  );
};

/** The document under a type of our own: one that its server calls a web page would run as a part of the app. */
async function fetchPdf(uri?: string) {
  if (!uri) throw new Error('The document has no address');
  const response = await fetch(uri);
  const content = await response.arrayBuffer();
  const start = new TextDecoder().decode(content.slice(0, 1024));
  if (!response.ok || !start.includes('%PDF')) throw new Error('This is no PDF document');
  return new Blob([content], { type: 'application/pdf' });
}
