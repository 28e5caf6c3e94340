import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

export function PlusGreenIcon() {
  const id = useId();
  return (
    <Svg width={26} height={26}>
      <Path fill={`url(#${id})`} d="M11 0h4v11h11v4H15v11h-4V15H0v-4h11z" />
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={8.338} y1={0} x2={25.701} y2={4.941}>
          <Stop offset={0} stopColor="#1AB759" />
          <Stop offset={0.307} stopColor="#1BBF5D" />
          <Stop offset={0.724} stopColor="#19B357" />
          <Stop offset={1} stopColor="#169E4D" />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}
