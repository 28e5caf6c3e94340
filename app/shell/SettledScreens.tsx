import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef } from '@/app/navigation';

/** How long a screen takes to come to rest, ms */
const pause = 300;

/** Keeps the second tap of a double tap from reaching the screen that the first one has opened. */
export function SettledScreens({ children }: { children: ReactNode }) {
  const [isMoving, setMoving] = useState(false);

  useEffect(() => {
    let shown = '';
    let timer: ReturnType<typeof setTimeout>;
    const stop = navigationRef.addListener('state', () => {
      const { key = '' } = navigationRef.getCurrentRoute() ?? {};
      if (key === shown) return;
      shown = key;
      clearTimeout(timer);
      setMoving(true);
      timer = setTimeout(() => setMoving(false), pause);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);

  return (
    <View style={{ flex: 1 }}>
      {children}
      {isMoving && <View style={StyleSheet.absoluteFill} />}
    </View>
  );
}
