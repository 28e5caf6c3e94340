import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leaveScreens, openRoute } from '@/app/navigation';
import { BackButton, type BackTarget } from './BackButton';
import { CloseButton } from './CloseButton';
import { useBarLayout } from './topBar';

interface Props {
  back?: BackTarget | false;
  /** A function, or the way home */
  close?: boolean | (() => void);
  /** Stands in for the title area. */
  midItems?: ReactNode;
  children?: ReactNode;
  statusBarColor?: keyof typeof stripColors;
  /** Back leaves two screens: this one and the sign-in page under it. */
  registerSSO?: boolean;
}

const stripColors = {
  white: 'rgba(255, 255, 255, 0.8)',
  gray9: 'rgba(242, 242, 242, 0.8)',
  transparent: 'transparent',
};

/** The bar over the top of an ordinary screen. */
export function FloatingHeader({ back, close, midItems, children, statusBarColor, registerSSO }: Props) {
  const insets = useSafeAreaInsets();
  const onLayout = useBarLayout();
  return (
    <View onLayout={onLayout} style={styles.bar}>
      <View style={{ height: insets.top, backgroundColor: statusBarColor && stripColors[statusBarColor] }} />
      <View style={styles.row}>
        <View style={styles.slot}>
          {back && <BackButton to={back === true && registerSSO ? () => leaveScreens(2) : back} />}
        </View>
        {midItems ?? <View style={styles.title}>{children}</View>}
        {/* Empty, it keeps a title in the middle. */}
        {(close || children) && (
          <View style={styles.slot}>
            {close && <CloseButton onPress={typeof close === 'function' ? close : () => openRoute('Tab')} />}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 1, pointerEvents: 'box-none' },
  row: { flexDirection: 'row', alignItems: 'center', padding: 16, width: '100%', pointerEvents: 'box-none' },
  slot: { width: 42, height: 42 },
  title: { flex: 1, paddingHorizontal: 8, pointerEvents: 'box-none' },
});
