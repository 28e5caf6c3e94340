import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useBottomRoom } from './buttonBar';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { primaryTheme } from './theme';
import { useTopRoom } from './topBar';

interface Props {
  /** Content of the grey area behind the header */
  hero?: ReactNode;
  children?: ReactNode;
  /** Leaves room for a bottom button bar of this size. */
  bottomButton?: 'm' | 'l';
  refScrollView?: Ref<ScrollViewInstance>;
  narrow?: boolean;
}

const corner = primaryTheme.cornerRadius.l;

/** A scrolling page whose white body overlaps a grey top with rounded corners. */
export function HeroPage({ hero, children, bottomButton, refScrollView, narrow = false }: Props) {
  const topRoom = useTopRoom();
  const paddingBottom = useBottomRoom(bottomButton);
  return (
    <KeyboardAwareScrollView
      ref={refScrollView}
      style={styles.page}
      barRoom={topRoom}
      contentContainerStyle={{ paddingBottom }}
    >
      <View style={[styles.hero, { minHeight: topRoom + corner }]}>{hero}</View>
      <View style={[styles.body, narrow && { paddingHorizontal: 8 }]}>{children}</View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primaryTheme.color.white },
  hero: { backgroundColor: primaryTheme.color.gray6 },
  body: {
    marginTop: -corner,
    padding: 16,
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: primaryTheme.color.white,
  },
});
