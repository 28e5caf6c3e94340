import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ThemedText } from './ThemedText';

interface Props {
  /** Takes away the code that stands there: the next one, typed behind it, would count as digits too many. */
  onAsk: () => void;
  onResend: () => Promise<void>;
  /** Has the code read out over the phone; absent for a code that came by mail. */
  onCall?: () => Promise<void>;
  centered?: boolean;
}

/** The ways to a one-time code that has not come; after some seconds, since most codes do come. */
export function ResendLinks({ onAsk, onResend, onCall, centered = false }: Props) {
  const secondsLeft = useCountdown(5);
  const isWaiting = secondsLeft > 0;
  const link = { onAsk, isWaiting, centered };
  return (
    <View>
      {/* They have their room from the start: a button below would move away and leave them under the thumb. */}
      <View
        aria-hidden={isWaiting}
        style={[styles.links, centered && styles.centered, isWaiting && styles.unseen]}
      >
        <ThemedText weight="bold" color="gray4" size="s3">
          {IMLocalized('txt_otpText')}
        </ThemedText>
        <Link {...link} send={onResend}>
          {IMLocalized('txt_sendAgain')}
        </Link>
        {onCall && (
          <Link {...link} send={onCall}>
            {IMLocalized('txt_onCall')}
          </Link>
        )}
      </View>
      {isWaiting && (
        <ThemedText weight="bold" color="gray4" size="m1" align="center" style={styles.countdown}>
          {`${IMLocalized('txt_otpGet')} : ${secondsLeft}`}
        </ThemedText>
      )}
    </View>
  );
}

interface LinkProps extends Pick<Props, 'onAsk' | 'centered'> {
  isWaiting: boolean;
  send: () => Promise<void>;
  children: string;
}

function Link({ onAsk, isWaiting, centered, send, children }: LinkProps) {
  // Each code that is sent ends the one before, so a slow network must not be asked again and again.
  const [, run] = useBusy();
  const ask = () =>
    run(() => {
      onAsk();
      return send();
    });
  return (
    <ThemedText
      weight="bold"
      underline
      color="primary"
      size="m1"
      align={centered ? 'center' : 'left'}
      onPress={isWaiting ? undefined : ask}
      style={styles.link}
    >
      {children}
    </ThemedText>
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
  countdown: { position: 'absolute', top: 25, left: 0, right: 0 },
  links: { marginTop: 16, alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  unseen: { opacity: 0 },
  // Tall enough for a finger
  link: { paddingVertical: 12 },
});
