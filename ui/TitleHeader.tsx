import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fullName } from '@/api/rails/patientModel';
import type { IconColor } from '@/ui/icons/IconFrame';
import { BackButton, type BackTarget } from './BackButton';
import { FuriText } from './FuriText';
import { heading } from './heading';
import { IconSelector, type IconType } from './IconSelector';
import { RoundIconButton } from './RoundIconButton';
import { ThemedText } from './ThemedText';
import { TopBarContext, useBarLayout } from './topBar';

interface Props {
  back?: BackTarget;
  children?: string;
  /** Whom the page is about; the name stands under the title. */
  member?: Parameters<typeof fullName>[0];
  /** Stands in place of the title. */
  middle?: ReactNode;
  right?: {
    icon: IconType;
    /** What the button does, for people who can't see its icon */
    label: string;
    iconSize?: number;
    color?: IconColor;
    onPress: () => void;
  };
  transparent?: boolean;
  isShowFuri?: boolean;
}

/** The bar at the top of a screen, 74 px high below the status bar. */
export function TitleHeader({
  back,
  children,
  member,
  middle,
  right,
  transparent = false,
  isShowFuri = false,
}: Props) {
  const { top, left, right: rightInset } = useSafeAreaInsets();
  const onLayout = useBarLayout();
  const name = member && fullName(member).trim();
  const isInline = useContext(TopBarContext).kind === 'inline';
  const padding = { paddingTop: top, paddingLeft: left, paddingRight: rightInset };
  return (
    // What a filled bar hides can't be tapped through it.
    <View
      onLayout={isInline ? undefined : onLayout}
      style={[!isInline && styles.floating, !transparent && styles.filled, padding]}
      pointerEvents={transparent ? 'box-none' : 'auto'}
    >
      <View style={styles.row} pointerEvents="box-none">
        <View style={styles.slot}>{back && <BackButton to={back} shadow={false} />}</View>
        {middle ? (
          <View style={styles.middle}>{middle}</View>
        ) : (
          <View style={styles.title}>
            {!!children && (
              <View {...heading(children)}>
                <FuriText color="primary" size="m3" weight="bold" align="center" showFuri={isShowFuri}>
                  {children}
                </FuriText>
              </View>
            )}
            {!!name && (
              <ThemedText size="m1" color="gray2" align="center">
                {name}
              </ThemedText>
            )}
          </View>
        )}
        <View style={styles.slot}>
          {right && (
            <RoundIconButton label={right.label} shadow={false} onPress={right.onPress}>
              <IconSelector type={right.icon} size={right.iconSize || 24} color={right.color ?? 'gradient'} />
            </RoundIconButton>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 1 },
  filled: { backgroundColor: 'rgba(242, 242, 242, 0.95)' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 42,
    margin: 16,
  },
  // On both sides, so that the title stands in the middle.
  slot: { width: 42 },
  middle: { flex: 1, alignItems: 'center' },
  // As wide as its room: a browser would let a long word out over the buttons.
  title: { flex: 1 },
});
