import type { RefObject } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { accessTexts, offerSettings } from '@/app/media/mediaAccess';
import { around } from '@/app/regions';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import type { MapHandle } from '@/platform/MapView';
import { position } from '@/platform/position';
import { LocateIcon } from '@/ui/icons/LocateIcon';
import { RotateIcon } from '@/ui/icons/RotateIcon';
import { RoundIconButton } from '@/ui/RoundIconButton';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  /** The top edge of the sheet, above which they float */
  top: Animated.Value;
  map: RefObject<MapHandle | null>;
  /** Left out where the results are those of the visible area */
  onFindArea?: () => void;
}

export function MapButtons({ top, map, onFindArea }: Props) {
  const [, run] = useBusy();
  const showPosition = () =>
    run(async () => {
      if (!(await position.request())) return offerSettings(accessTexts('location'));
      const here = await position.current().catch(() => null);
      if (here) map.current?.moveTo(around(here));
      else showAlert('Error: Are location services on?');
    });
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY: top }] }]}>
      {onFindArea && (
        <Touchable activeOpacity={0.9} onPress={onFindArea} style={styles.findArea}>
          <RotateIcon size={20} color="gradient" />
          <ThemedText weight="bold" color="primary">
            {IMLocalized('txt_findArea')}
          </ThemedText>
        </Touchable>
      )}
      <RoundIconButton label={IMLocalized('txt_currentLocation')} onPress={showPosition}>
        <LocateIcon size={24} color="gradient" />
      </RoundIconButton>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: -54,
    start: 16,
    end: 16,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  findArea: {
    position: 'absolute',
    alignSelf: 'center',
    start: '50%',
    width: 200,
    marginStart: -100,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 42,
    borderRadius: 21,
    backgroundColor: '#fff',
    boxShadow: '0 3px 5px rgba(0, 0, 0, 0.1)',
  },
});
