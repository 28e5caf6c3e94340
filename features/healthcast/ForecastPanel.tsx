import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSelector, type IconType } from '@/ui/IconSelector';
import { Spinner } from '@/ui/Spinner';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  title: string;
  icon: IconType;
  children?: ReactNode;
}

/** The frame of the forecast's cards, which are equally high unless large letters need more. */
export const ForecastPanel = ({ title, icon, children }: Props) => (
  <View style={styles.panel}>
    <View style={styles.icon}>
      <IconSelector type={icon} size={56} color="gradient" />
    </View>
    <ThemedText size="s3" weight="bold" color="gray2" accessibilityRole="header">
      {title}
    </ThemedText>
    {children}
  </View>
);

/** Stands in the place of a card that still loads: what lies below would slip away from under the finger. */
export const AwaitedPanel = () => (
  <View style={[styles.panel, styles.awaited]}>
    <Spinner color="gray" />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    minHeight: 334,
    padding: 12,
    gap: 6,
    borderRadius: primaryTheme.cornerRadius.l,
    overflow: 'hidden',
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  awaited: { justifyContent: 'center' },
  icon: { position: 'absolute', top: 15, end: 15, opacity: 0.1 },
});
