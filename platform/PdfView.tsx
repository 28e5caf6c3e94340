import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';

export type PdfViewProps = {
  /** Where the document is; nothing counts as a document that can't be shown. */
  uri?: string;
  onError: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A PDF document that scrolls and zooms. */
export function PdfView({ uri, onError, style }: PdfViewProps) {
  // What was kept may be no document at all, but a Wi-Fi's log-in page.
  const [isLoadedAnew, loadAnew] = useState(false);
  return (
    <Pdf
      key={String(isLoadedAnew)}
      source={{ uri, cache: !isLoadedAnew }}
      // By default the component takes a document from anybody who poses as its server.
      trustAllCerts={false}
      onError={() => (isLoadedAnew ? onError() : loadAnew(true))}
      style={[{ flex: 1 }, style]}
    />
  );
}
