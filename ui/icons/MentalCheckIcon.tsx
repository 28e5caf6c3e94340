import Svg, { Circle, G, Path } from 'react-native-svg';
import type { IconProps } from '@/ui/icons/IconFrame';

/** A heart with a stethoscope. Of one size; the colour is a colour value, not a theme token. */
export function MentalCheckIcon({ color }: IconProps) {
  return (
    <Svg width={24} height={24}>
      <G strokeLinecap="round" strokeLinejoin="round">
        <Path
          fill="#fff"
          stroke={color}
          strokeWidth={2.2}
          d="M10 18.2L3.3 11.4A4.3 4.3 0 0 1 9.4 5.3l.6.6.6-.6a4.3 4.3 0 0 1 6.1 6.1z"
        />
        <Path
          fill="none"
          stroke={color}
          strokeWidth={1.5}
          d="M9.5 12v6.3a4 4 0 0 0 4 4h3a4 4 0 0 0 4-4v-6.6M18.2 7v2.4a2.3 2.3 0 0 0 4.6 0V7"
        />
        <Circle cx={9.5} cy={9.5} r={2.5} fill="#fff" stroke="#4F4F4F" strokeWidth={1} />
        <Circle cx={9.5} cy={9.5} r={1.5} fill={color} />
      </G>
    </Svg>
  );
}
