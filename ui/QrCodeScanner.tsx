import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeReader } from '@/platform/CodeReader';
import { RefreshButton } from './RefreshButton';

interface Props {
  onScanned: (text: string) => void;
}

/** Reports the first code that the camera sees, and the next one only when the user asks for it. */
export function QrCodeScanner({ onScanned }: Props) {
  const [scanned, setScanned] = useState(false);
  // Several frames may show the code before the screen is drawn again.
  const isPaused = useRef(false);
  const pause = (paused: boolean) => {
    isPaused.current = paused;
    setScanned(paused);
  };
  const report = (text: string) => {
    if (isPaused.current) return;
    pause(true);
    onScanned(text);
  };
  return (
    <View style={styles.fill}>
      <CodeReader onCode={report} />
      {scanned && (
        <View style={styles.bottom}>
          <RefreshButton onPress={() => pause(false)} />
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
