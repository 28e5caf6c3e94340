import { CameraView } from 'expo-camera';
import type { StyleProp, ViewStyle } from 'react-native';

export type CodeReaderProps = {
  /** Called for every frame that shows a QR code. */
  onCode: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** The camera, looking for QR codes. Its owner has asked for the camera permission. */
export function CodeReader({ onCode, style }: CodeReaderProps) {
  return (
    <CameraView
      style={[{ flex: 1 }, style]}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
    />
  );
}
