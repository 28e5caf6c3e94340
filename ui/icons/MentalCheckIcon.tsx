import Svg, { Circle, G, Path } from 'react-native-svg';
import type { IconProps } from './IconFrame';

/** A heart with a stethoscope. Of one size; the colour is a colour value, not a theme token. */
export function MentalCheckIcon({ color }: IconProps) {
  return (
    <Svg width={24} height={24}>
      <G strokeLinecap="round" strokeLinejoin="round">
        <Path
          fill="#fff"
          stroke={color}
          strokeWidth={2.2}
          d="M11.2 17.6L3.2 9.7A4.55 4.55 0 0 1 9.7 3.3L11.2 4.8 12.7 3.3A4.55 4.55 0 0 1 19.2 9.7z"
        />
        <Path
          fill="none"
          stroke={color}
          strokeWidth={1.5}
          d="M9.5 12v6.5a4 4 0 0 0 4 4h4.4a4 4 0 0 0 4-4V14.5"
        />
        <Circle cx={21.9} cy={13.2} r={1.4} fill={color} />
        <Circle cx={9.5} cy={9.5} r={2.5} fill="#fff" stroke="#4F4F4F" strokeWidth={1} />
        <Circle cx={9.5} cy={9.5} r={1.5} fill={color} />
      </G>
    </Svg>
  );
}
