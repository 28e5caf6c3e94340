import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** A cloud, open at the bottom. */
export function DiseaseChartIcon() {
  const id = useId();
  return (
    <Svg width={55} height={55}>
      <Path
        fill="none"
        stroke={`url(#${id})`}
        strokeWidth={4}
        strokeLinecap="round"
        d="M18 42h-3.5a10.5 10.5 0 0 1-.6-21A14 14 0 0 1 41 18.6 11.8 11.8 0 0 1 40.5 42H37"
      />
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={4.605} y1={22.757} x2={40.994} y2={41.268}>
          <Stop offset={0} stopColor="#83BCE2" />
          <Stop offset={0.355} stopColor="#6EB0D5" />
          <Stop offset={0.645} stopColor="#54A1C5" />
          <Stop offset={1} stopColor="#2F8CAE" />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}
