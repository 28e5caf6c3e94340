import { CameraView, type BarcodeType } from 'expo-camera';
import type { StyleProp, ViewStyle } from 'react-native';

/** A browser also takes a picture of the code or its text, and has to say so. */
export type CodeReaderTexts = Record<'noCamera' | 'noCode' | 'readPicture' | 'enterCode' | 'read', string>;

export type CodeReaderProps = {
  /** Called for every frame that shows a code. */
  onCode: (text: string) => void;
  /** "any" reads the stripes of goods and papers as well; a browser reads QR codes alone. */
  kinds?: 'qr' | 'any';
  texts: CodeReaderTexts;
  /** The page has a field for the code itself: a browser then draws none. */
  hasOwnField?: boolean;
  style?: StyleProp<ViewStyle>;
};

const anyKind: BarcodeType[] = [
  'qr',
  'aztec',
  'datamatrix',
  'pdf417',
  'codabar',
  'code39',
  'code93',
  'code128',
  'ean8',
  'ean13',
  'itf14',
  'upc_a',
  'upc_e',
];

/** The camera, looking for codes. Its owner has asked for the camera permission. */
export function CodeReader({ onCode, kinds = 'qr', style }: CodeReaderProps) {
  return (
    <CameraView
      style={[{ flex: 1 }, style]}
      barcodeScannerSettings={{ barcodeTypes: kinds === 'qr' ? ['qr'] : anyKind }}
      onBarcodeScanned={({ data }) => onCode(data)}
    />
  );
}
