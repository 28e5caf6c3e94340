import { useId } from 'react';
import Svg, { Path } from 'react-native-svg';
import type { IconProps } from './IconFrame';
import { IconGradient } from './IconGradient';

/** The cross of small dialogs, always in its own colour and size. */
export function GradientCloseIcon(_props: Partial<IconProps>) {
  const id = useId();
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <IconGradient id={id} x1={6.362} y1={3.371} x2={19.448} y2={15.364} />
      <Path d="M4 4L16 16M16 4L4 16" stroke={`url(#${id})`} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}
