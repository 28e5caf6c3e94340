import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { IconProps } from './IconFrame';

/** The cross of small dialogs, always in its own colour and size. */
export function GradientCloseIcon(_props: Partial<IconProps>) {
  const id = useId();
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="6.362" y1="3.371" x2="19.448" y2="15.364">
          <Stop offset="0" stopColor="#83BCE2" />
          <Stop offset="0.434" stopColor="#6EB0D5" />
          <Stop offset="0.705" stopColor="#54A1C5" />
          <Stop offset="1" stopColor="#2F8CAE" />
        </LinearGradient>
      </Defs>
      <Path d="M4 4L16 16M16 4L4 16" stroke={`url(#${id})`} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}
