import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Milliseconds */
const DOUBLE_TAP = 300;

interface Props {
  /** How many questions have been answered in order */
  answered: number;
  children: ReactNode;
}

/**
 * The page of a chat. Each answer brings the next card or the final button under the thumb, where a double tap must
 * not reach it.
 */
export function ChatPage({ answered, children }: Props) {
  const [settled, setSettled] = useState(answered);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(answered), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [answered]);
  return (
    <View style={styles.page} pointerEvents={settled === answered ? 'auto' : 'none'}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#f2f2f2' } });
