import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CodeReader, type CodeReaderProps } from '@/platform/CodeReader';
import { codeReaderTexts } from './codeReaderTexts';
import { RefreshButton } from './RefreshButton';

export interface ScannerProps extends Pick<CodeReaderProps, 'kinds' | 'hasOwnField'> {
  /** After a code, none counts until `next` is called. */
  onScanned: (text: string, next: () => void) => void;
  /** The user asks for the next code with a button, in place of the caller. */
  hasRefresh?: boolean;
}

/** Reports the first code that the camera sees. */
export function QrCodeScanner({ onScanned, kinds, hasOwnField, hasRefresh = false }: ScannerProps) {
  const texts = useScreenTexts(codeReaderTexts, 'lookup');
  const [scanned, setScanned] = useState(false);
  // Several frames may show the code before the screen is drawn again.
  const isPaused = useRef(false);
  const pause = (paused: boolean) => {
    isPaused.current = paused;
    setScanned(paused);
  };
  const next = () => pause(false);
  const report = (text: string) => {
    if (isPaused.current) return;
    pause(true);
    onScanned(text, next);
  };
  return (
    <View style={styles.fill}>
      <CodeReader kinds={kinds} hasOwnField={hasOwnField} texts={texts} onCode={report} />
      {hasRefresh && scanned && (
        <View style={styles.bottom}>
          <RefreshButton onPress={next} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bottom: {
    position: 'absolute',
    bottom: 50,
    width: '100%',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
