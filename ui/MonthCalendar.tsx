import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatISODate, todayInJapan } from '@/app/helpers/dates';
import { localeDay } from '@/app/helpers/localeDates';
import type { SlotAvailability } from '@/app/helpers/slotAvailability';
import { useLanguage, useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { AvailabilityMark, availabilityColor } from './AvailabilityMark';
import { BackArrowIcon } from './icons/BackArrowIcon';
import { ChevronRightIcon } from './icons/ChevronRightIcon';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  /** How full the days are, by date */
  marks: Record<string, SlotAvailability>;
  /** The text over a month, from its first day */
  caption: (firstDay: string) => string;
  /** Lies behind the chosen day. */
  selectedColor: string;
  isShaded?: (day: string) => boolean;
  /** Of today and the days after it; the days before never react. */
  isSelectable?: (day: string) => boolean;
  /** A day was chosen, or another month shown: then its first day that is not over. */
  onSelect: (day: string) => void;
}

/** What those hear who can't see the arrows and the marks */
const spoken: ScreenTexts<{ previous: string; next: string } & Record<SlotAvailability, string>> = {
  ja: {
    previous: '前の月',
    next: '次の月',
    open: '空きあり',
    filling: '空き少なめ',
    almostFull: '残りわずか',
    full: '空きなし',
  },
  en: {
    previous: 'Previous month',
    next: 'Next month',
    open: 'available',
    filling: 'filling up',
    almostFull: 'almost full',
    full: 'full',
  },
  vi: {
    previous: 'Tháng trước',
    next: 'Tháng sau',
    open: 'còn chỗ',
    filling: 'còn ít chỗ',
    almostFull: 'gần hết chỗ',
    full: 'hết chỗ',
  },
  hi: {
    previous: 'पिछला महीना',
    next: 'अगला महीना',
    open: 'जगह उपलब्ध',
    filling: 'कम जगह बची',
    almostFull: 'बहुत कम जगह बची',
    full: 'जगह नहीं बची',
  },
  pt: {
    previous: 'Mês anterior',
    next: 'Próximo mês',
    open: 'com vagas',
    filling: 'poucas vagas',
    almostFull: 'quase esgotado',
    full: 'esgotado',
  },
  zh: {
    previous: '上个月',
    next: '下个月',
    open: '有空位',
    filling: '空位较少',
    almostFull: '即将约满',
    full: '已约满',
  },
  ar: {
    previous: 'الشهر السابق',
    next: 'الشهر التالي',
    open: 'متاح',
    filling: 'أماكن قليلة',
    almostFull: 'شبه ممتلئ',
    full: 'ممتلئ',
  },
};

/** One month of days, "YYYY-MM-DD", on which appointments in Japan can be had; it starts on the present one. */
export function MonthCalendar({
  marks,
  caption,
  selectedColor,
  isShaded,
  isSelectable = () => true,
  onSelect,
}: Props) {
  const texts = useScreenTexts(spoken);
  const language = useLanguage();
  const today = todayInJapan();
  const [selected, setSelected] = useState(today);
  const [month, setMonth] = useState(() => monthFrom(new Date(`${today}T00:00:00`), 0));
  const firstDay = formatISODate(month);
  const isPresent = firstDay <= today;

  const show = (shown: Date) => {
    setMonth(shown);
    const first = formatISODate(shown);
    onSelect(first < today ? today : first);
  };
  const choose = (day: string) => {
    setSelected(day);
    onSelect(day);
  };
  return (
    <View>
      <View style={styles.header}>
        <Touchable
          accessibilityLabel={texts.previous}
          disabled={isPresent}
          onPress={() => show(monthFrom(month, -1))}
          style={styles.arrow}
        >
          <BackArrowIcon size={19} color={isPresent ? 'gray4' : 'gray2'} />
        </Touchable>
        <ThemedText size="s3" weight="bold" color="gray10" align="center" style={styles.caption}>
          {caption(firstDay)}
        </ThemedText>
        <Touchable
          accessibilityLabel={texts.next}
          onPress={() => show(monthFrom(month, 1))}
          style={styles.arrow}
        >
          <ChevronRightIcon size={24} color="gray2" />
        </Touchable>
      </View>
      <View style={styles.week}>
        {[0, 1, 2, 3, 4, 5, 6].map((weekday) => (
          <ThemedText key={weekday} size="s2" weight="bold" color="gray10" align="center" style={styles.cell}>
            {dayjs().day(weekday).format('dd')}
          </ThemedText>
        ))}
      </View>
      {weeksOf(month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, weekday) => {
            if (!day) return <View key={weekday} style={styles.cell} />;
            const availability = marks[day];
            return (
              <Touchable
                key={weekday}
                accessibilityRole="radio"
                accessibilityLabel={[localeDay(day, language), availability && texts[availability]]
                  .filter(Boolean)
                  .join(' ')}
                aria-checked={day === selected}
                disabled={day < today || !isSelectable(day)}
                onPress={() => choose(day)}
                style={[styles.cell, isShaded?.(day) && styles.shaded]}
              >
                <View style={[styles.number, day === selected && { backgroundColor: selectedColor }]}>
                  <ThemedText
                    size="s2"
                    weight="bold"
                    color={availability ? availabilityColor[availability] : 'gray10'}
                  >
                    {day.slice(-2)}
                  </ThemedText>
                </View>
                <View style={styles.mark}>
                  {availability && <AvailabilityMark availability={availability} />}
                </View>
              </Touchable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const monthFrom = (month: Date, months: number) => new Date(month.getFullYear(), month.getMonth() + months);

/** From Sunday to Saturday, with gaps before the first and after the last day. */
function weeksOf(month: Date): (string | undefined)[][] {
  const first = month.getDay();
  const length = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
  return Array.from({ length: Math.ceil((first + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (__, weekday) => {
      const date = week * 7 + weekday - first + 1;
      return date < 1 || date > length
        ? undefined
        : formatISODate(new Date(month.getFullYear(), month.getMonth(), date));
    }),
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  caption: { flex: 1 },
  week: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingVertical: 5 },
  shaded: { backgroundColor: '#C4C4C433' },
  number: { minWidth: 28, minHeight: 24, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  mark: { height: 10, marginTop: 2 },
});
