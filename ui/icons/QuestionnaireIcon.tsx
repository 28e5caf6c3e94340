import Svg, { Circle, Path, Rect } from 'react-native-svg';
import type { IconProps } from './IconFrame';

/** Of one size; the colour is a colour value, not a theme token. */
export function QuestionnaireIcon({ color }: IconProps) {
  return (
    <Svg width={24} height={24}>
      <Rect x={2} y={2} width={20} height={20} rx={2} fill="none" stroke={color} strokeWidth={2} />
      <Circle cx={8} cy={8} r={2.5} fill="#fff" stroke={color} strokeWidth={1} />
      <Circle cx={8} cy={8} r={1.75} fill={color} stroke="#fff" strokeWidth={0.5} />
      <Path
        fill={color}
        stroke="#fff"
        strokeWidth={0.3}
        d="M5.9 15.1L7.4 16.6 10.3 13.5 11.3 14.5 7.4 18.6 4.9 16.1z"
      />
      <Path stroke={color} strokeWidth={1} strokeLinecap="round" d="M12 7h6M12 9h6M12 15h6M12 17h6" />
    </Svg>
  );
}
