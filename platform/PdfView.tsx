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
  return (
    <Pdf
      source={{ uri, cache: true }}
      // By default the component takes a document from anybody who poses as its server.
      trustAllCerts={false}
      onError={onError}
      style={[{ flex: 1 }, style]}
    />
  );
}
