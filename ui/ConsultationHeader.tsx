import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { BackButton, type BackTarget } from './BackButton';
import { CloseButton } from './CloseButton';
import { useBarLayout } from './topBar';

interface Props {
  back?: BackTarget | false;
  /** A function, or the way home */
  close?: boolean | (() => void);
  /** Stands in the place of the back button. */
  leading?: ReactNode;
  children?: ReactNode;
  statusBarColor?: keyof typeof barColors;
  backgroundColor?: keyof typeof barColors;
}

const barColors = {
  white: 'rgba(255, 255, 255, 1)',
  gray9: 'rgba(242, 242, 242, 1)',
  transparent: 'transparent',
};

/** The bar over the screens of the consultation and check flows. */
export function ConsultationHeader({
  back,
  close,
  leading,
  children,
  statusBarColor,
  backgroundColor,
}: Props) {
  const insets = useSafeAreaInsets();
  const onLayout = useBarLayout();
  return (
    <View
      onLayout={onLayout}
      style={[styles.bar, { backgroundColor: backgroundColor && barColors[backgroundColor] }]}
    >
      <View style={{ height: insets.top, backgroundColor: statusBarColor && barColors[statusBarColor] }} />
      <View style={styles.row}>
        <View style={styles.leadingSlot}>
          {back ? (
            <BackButton to={back} iconSize={28} />
          ) : leading ? (
            <View style={styles.leading}>{leading}</View>
          ) : (
            <View style={styles.empty} />
          )}
        </View>
        <View style={styles.title}>{children}</View>
        <View style={styles.closeSlot}>
          {close ? (
            <CloseButton
              onPress={typeof close === 'function' ? close : () => openRoute('Tab')}
              iconSize={28}
            />
          ) : (
            <View style={styles.empty} />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'flex-start', padding: 16, width: '100%' },
  leadingSlot: { paddingEnd: 16 },
  leading: { height: 42, justifyContent: 'center' },
  title: { flex: 1, justifyContent: 'center', minHeight: 42 },
  closeSlot: { paddingStart: 16 },
  // As wide as a button, so that the title stands in the middle
  empty: { width: 42, height: 42 },
});
