import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ThemedText } from './ThemedText';

interface Props {
  onResend: () => void;
  /** Has the code read out over the phone; absent for a code that came by mail. */
  onCall?: () => void;
  centered?: boolean;
}

/** The ways to a one-time code that has not come; after some seconds, since most codes do come. */
export function ResendLinks({ onResend, onCall, centered = false }: Props) {
  const secondsLeft = useCountdown(5);
  if (secondsLeft > 0) {
    return (
      <ThemedText weight="bold" color="gray4" size="m1" align="center" style={styles.countdown}>
        {`${IMLocalized('txt_otpGet')} : ${secondsLeft}`}
      </ThemedText>
    );
  }
  return (
    <View style={[styles.links, centered && styles.centered]}>
      <ThemedText weight="bold" color="gray4" size="s3">
        {IMLocalized('txt_otpText')}
      </ThemedText>
      <Link centered={centered} onPress={onResend}>
        {IMLocalized('txt_sendAgain')}
      </Link>
      {onCall && (
        <Link centered={centered} onPress={onCall}>
          {IMLocalized('txt_onCall')}
        </Link>
      )}
    </View>
  );
}

function Link({ centered, ...props }: { centered: boolean; children: string; onPress: () => void }) {
  return (
    <ThemedText
      {...props}
      weight="bold"
      underline
      color="primary"
      size="m1"
      align={centered ? 'center' : 'left'}
      style={styles.link}
    />
  );
}

function useCountdown(from: number) {
  const [left, setLeft] = useState(from);
  useEffect(() => {
    if (left === 0) return;
    const tick = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(tick);
  }, [left]);
  return left;
}

const styles = StyleSheet.create({
  countdown: { marginTop: 25 },
  links: { marginTop: 16, alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  // Tall enough for a finger
  link: { paddingVertical: 12 },
});
