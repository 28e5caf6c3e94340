import { View } from 'react-native';
import Svg, { Circle, Line, Path, Text } from 'react-native-svg';
import type { TemperatureReading } from '@/api/rails/dailyChecks';
import { primaryTheme } from '@/ui/theme';

const LOWEST = 34;
const HIGHEST = 43;
const HEIGHT = 280;
/** Below the lines stand the weekdays. */
const GRID_HEIGHT = HEIGHT - 30;
const DAY = 86_400_000;

const degrees = Array.from({ length: HIGHEST - LOWEST }, (_, place) => LOWEST + place);
const heightOf = (temperature: number) => GRID_HEIGHT * (1 - (temperature - LOWEST) / (HIGHEST - LOWEST));

const { gray4, gray5, primary } = primaryTheme.color;
const label = { fill: gray4, fontSize: 12, fontFamily: primaryTheme.fontWeight.bold };

interface Props {
  /** "YYYY-MM-DD", a column each */
  days: readonly string[];
  weekdays: readonly string[];
  dayWidth: number;
  readings: readonly TemperatureReading[];
}

/** The readings as a line, each in the middle of its day. */
export function TemperaturePlot({ days, weekdays, dayWidth, readings }: Props) {
  const width = days.length * dayWidth;
  const points = readings.map(({ created_at, temperature }) => ({
    // Days of the calendar, which no time zone moves. Earlier ones lie left of the drawing.
    x: ((Date.parse(created_at) - Date.parse(days[0]!)) / DAY + 0.5) * dayWidth,
    y: heightOf(temperature),
  }));
  return (
    <Svg width={width} height={HEIGHT}>
      {degrees.map((degree) => {
        const y = Math.floor(heightOf(degree)) - 0.5;
        return <Line key={degree} x1={0} x2={width} y1={y} y2={y} stroke={gray5} />;
      })}
      {days.map((day, place) => (
        <Line
          key={day}
          x1={place * dayWidth}
          x2={place * dayWidth}
          y1={0}
          y2={HEIGHT}
          stroke={gray5}
          strokeDasharray="4"
        />
      ))}
      {days.map((day, place) => (
        <Text key={day} {...label} x={place * dayWidth + 4} y={GRID_HEIGHT + 18}>
          {weekdays[new Date(day).getUTCDay()]}
        </Text>
      ))}
      {points.length > 1 && (
        <Path
          d={`M${points.map(({ x, y }) => `${x} ${y}`).join('L')}`}
          stroke={primary}
          strokeWidth={3.5}
          strokeLinejoin="round"
          fill="none"
        />
      )}
      {points.map(({ x, y }, place) => (
        <Circle key={place} cx={x} cy={y} r={5} fill={primary} stroke="#fff" strokeWidth={2} />
      ))}
    </Svg>
  );
}

/** The scale beside the plot, which stays while that scrolls. */
export function TemperatureYAxisLabels() {
  return (
    <View>
      {/* Enlarged digits reach into the margin. */}
      <Svg width={26} height={HEIGHT} style={{ overflow: 'visible' }}>
        {degrees.map((degree) => (
          <Text key={degree} {...label} x={6} y={heightOf(degree) + 3}>
            {degree}
          </Text>
        ))}
      </Svg>
    </View>
  );
}
