import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { slotAvailability } from '@/app/helpers/slotAvailability';
import { availabilityColor } from './AvailabilityMark';
import { Gradient } from './Gradient';
import { GradientButton } from './GradientButton';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  title?: string;
  /** Day and time, ready to be shown */
  time: string;
  taken: number;
  places: number;
  texts: {
    /** Follows a number of places. */
    unit: string;
    reserve: string;
    /** In place of the button, once all places are taken */
    full: string;
  };
  onReserve: () => void;
}

/** A time that can be booked, with how many places are taken. */
export function SlotCard({ title, time, taken, places, texts, onReserve }: Props) {
  const availability = slotAvailability(taken, places);
  const color = availabilityColor[availability];
  const unit = (
    <ThemedText size="m3" weight="bold" color={color}>
      {texts.unit}
    </ThemedText>
  );
  return (
    <View style={styles.card}>
      {!!title && <SlotTitle>{title}</SlotTitle>}
      <ThemedText weight="bold" color="gray2" align="center" letterSpacing={2} lineHeight={24}>
        {time}
      </ThemedText>
      <ThemedText size="l3" weight="bold" color={color} align="center" letterSpacing={2}>
        {taken}
        {unit}
        {' / '}
        {places}
        {unit}
      </ThemedText>
      {availability === 'full' ? (
        <View style={styles.full}>
          <ThemedText size="m1" weight="bold" color="gray10" align="center">
            {texts.full}
          </ThemedText>
        </View>
      ) : (
        <GradientButton
          size="x"
          textSize="m1"
          accessibilityLabel={[texts.reserve, time, title].filter(Boolean).join(' ')}
          onPress={onReserve}
        >
          {texts.reserve}
        </GradientButton>
      )}
    </View>
  );
}

const titleLine = 18;

/** One line; a longer title opens with a tap. */
function SlotTitle({ children }: { children: string }) {
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const text = { size: 's3', weight: 'bold', color: 'gray2', lineHeight: titleLine, children } as const;
  const isCut = isLong && !isOpen;
  return (
    <Touchable
      accessibilityRole={isCut ? 'button' : 'text'}
      accessibilityLabel={children}
      aria-expanded={isLong ? isOpen : undefined}
      disabled={!isCut}
      onPress={() => setOpen(true)}
      style={[styles.title, leftToRight]}
    >
      <View style={styles.titleText}>
        <ThemedText
          {...text}
          aria-hidden
          onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height > titleLine * 1.5)}
          style={styles.measure}
        />
        <ThemedText {...text} numberOfLines={isOpen ? undefined : 1} ellipsizeMode="clip" />
        {isCut && <Gradient color="transparent" style={styles.fade} />}
      </View>
      {isCut && (
        <View style={styles.dots}>
          {[0, 1, 2].map((dot) => (
            <View key={dot} style={styles.dot} />
          ))}
        </View>
      )}
    </Touchable>
  );
}

const { m, l } = primaryTheme.cornerRadius;

/** Titles are Japanese: what fades out their end stands at the right, where Arabic phones would mirror it, too. */
const leftToRight = { direction: 'ltr' } as const;

const styles = StyleSheet.create({
  card: {
    marginBottom: 24,
    padding: 8,
    paddingBottom: 16,
    gap: 8,
    borderRadius: m,
    backgroundColor: '#fff',
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.1)',
  },
  full: {
    minHeight: 60,
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: primaryTheme.color.gray6,
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: l,
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.15)',
  },
  titleText: { flex: 1 },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  fade: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 59 },
  dots: { flexDirection: 'row', gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: primaryTheme.color.gray10 },
});
