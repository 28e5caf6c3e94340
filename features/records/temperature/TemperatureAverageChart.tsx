import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import type { TemperatureReading } from '@/api/rails/dailyChecks';
import { localeDate } from '@/app/helpers/localeDates';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useLanguage, useScreenTexts } from '@/i18n/useScreenTexts';
import { device } from '@/platform/device';
import { ThemedText } from '@/ui/ThemedText';
import { TemperaturePlot, TemperatureYAxisLabels } from './TemperaturePlot';
import { temperatureTexts } from './texts';
import { averageTemperature, dayAtOffset, daysUpToToday } from './week';

const WEEK = 7;
const SETTLED_AFTER = 300;

interface Props {
  /** Weeks that can be scrolled through */
  pages: number;
  /** None until they have been loaded */
  data?: readonly TemperatureReading[];
}

/** The temperatures of the past weeks, of which seven days stand in sight, and their average. */
export function TemperatureAverageChart({ pages, data }: Props) {
  const language = useLanguage();
  const texts = useScreenTexts(temperatureTexts);
  const days = daysUpToToday(pages * WEEK);
  const lastStart = days.length - WEEK;
  const [start, setStart] = useState(lastStart);
  const [width, setWidth] = useState(0);
  const scroll = useRef<ScrollViewInstance>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const dayWidth = width / WEEK;
  const week = days.slice(start, start + WEEK);

  const settle = (offset: number) => {
    clearTimeout(settling.current);
    settling.current = setTimeout(() => {
      const day = dayAtOffset(offset, dayWidth, lastStart);
      setStart(day);
      // A browser doesn't rest on the days by itself.
      scroll.current?.scrollTo({ x: day * dayWidth });
    }, SETTLED_AFTER);
  };

  return (
    <View>
      <TemperatureAverageBox
        label={texts.weeklyAverage}
        bodyTemperature={data && averageText(averageTemperature(data, week))}
        date={[week[0], week[WEEK - 1]].map((day) => localeDate(day, language)).join(' 〜 ')}
      />
      <View style={[styles.chart, leftToRight]}>
        <ScrollView
          ref={scroll}
          horizontal
          // For the keyboard: nothing in it takes the focus.
          tabIndex={0}
          showsHorizontalScrollIndicator={device.hasMouse}
          snapToOffsets={days.slice(0, lastStart + 1).map((_, place) => place * dayWidth)}
          decelerationRate="fast"
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: false })}
          onScroll={({ nativeEvent }) => settle(nativeEvent.contentOffset.x)}
          style={styles.plot}
        >
          {width > 0 && (
            <TemperaturePlot
              days={days}
              weekdays={texts.weekdays}
              dayWidth={dayWidth}
              readings={data ?? []}
            />
          )}
        </ScrollView>
        <TemperatureYAxisLabels />
      </View>
    </View>
  );
}

const averageText = (average?: string) => (average ? `${average}℃` : IMLocalized('txt_no_data'));

interface BoxProps {
  label: string;
  bodyTemperature?: string;
  date: string;
}

function TemperatureAverageBox({ label, bodyTemperature, date }: BoxProps) {
  return (
    <View style={styles.average}>
      <ThemedText size="m1" weight="bold" color="gray3">
        {label}
      </ThemedText>
      <ThemedText size="l4" weight="bold" color="gray2">
        {bodyTemperature ?? ' '}
      </ThemedText>
      <ThemedText size="m1" weight="bold" color="gray3">
        {date}
      </ThemedText>
    </View>
  );
}

/** Time runs so in every language. Not in the style sheet: a browser's knows no such property. */
const leftToRight = { direction: 'ltr' } as const;

const styles = StyleSheet.create({
  average: { marginBottom: 16 },
  chart: { flexDirection: 'row' },
  plot: { flex: 1 },
});
