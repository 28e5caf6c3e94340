import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { PickerCard } from './PickerCard';
import { pickerTexts } from './pickerTexts';
import { TextButton } from './TextButton';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';
import { usePickerAnswer } from './usePickerAnswer';

/** A day in digits, whatever stands between them */
function dayOf(text?: string | null) {
  const [, ...parts] = /(\d{4})\D*(\d{2})\D*(\d{2})/.exec(text ?? '') ?? [];
  return parts.length ? parts.join('-') : undefined;
}

/** Answers the first day of a month as "YYYY-MM-DD"; years far back are reached in leaps. */
export function DateYMPickerModal({ route: { params } }: ScreenProps<'DateYMPickerModal'>) {
  const texts = useScreenTexts(pickerTexts, 'en');
  const answer = usePickerAnswer(params);
  const thisMonth = dayjs().format('YYYY-MM');
  const thisYear = dayjs().year();
  const firstYear = dayjs(params.minimumDate ?? '2000-01-01').year();
  const [year, setYear] = useState(thisYear);
  const [day, setDay] = useState(() => dayOf(params.defaultValue));
  const turn = (years: number) => setYear(Math.min(thisYear, Math.max(firstYear, year + years)));

  return (
    <PickerCard title={params.title} texts={texts} onChoose={day ? () => answer(day) : undefined}>
      <ScrollView style={styles.scroll}>
        <View style={styles.head}>
          <TextButton style={styles.turn} onPress={() => turn(-1)}>
            前の年へ
          </TextButton>
          <ThemedText weight="bold">{year}</ThemedText>
          <TextButton style={styles.turn} onPress={() => turn(1)}>
            次の年へ
          </TextButton>
        </View>
        {params.minimumDate && (
          <View style={styles.head}>
            <TextButton style={styles.turn} onPress={() => turn(-10)}>
              10年前へ
            </TextButton>
            <TextButton style={styles.turn} onPress={() => turn(10)}>
              10年後へ
            </TextButton>
          </View>
        )}
        <View style={styles.months}>
          {Array.from({ length: 12 }, (_, index) => {
            const month = `${year}-${String(index + 1).padStart(2, '0')}`;
            const isChosen = day?.startsWith(month) ?? false;
            const isToCome = month > thisMonth;
            return (
              <Touchable
                key={month}
                accessibilityRole="radio"
                aria-checked={isChosen}
                disabled={isToCome}
                onPress={() => setDay(`${month}-01`)}
                style={styles.cell}
              >
                <View style={[styles.month, isChosen && styles.chosen, isToCome && styles.toCome]}>
                  <ThemedText
                    color={isChosen ? 'white' : month === thisMonth ? 'primaryDarkBlue' : 'gray2'}
                    weight={month === thisMonth ? 'bold' : 'normal'}
                  >
                    {index + 1}月
                  </ThemedText>
                </View>
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
    </PickerCard>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: primaryTheme.color.gray5,
  },
  turn: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  months: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 8 },
  cell: { width: `${100 / 3}%`, alignItems: 'center', paddingVertical: 4 },
  month: { minWidth: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: '#83BCE2' },
  toCome: { opacity: 0.3 },
});
