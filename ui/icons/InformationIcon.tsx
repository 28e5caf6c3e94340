import { Circle, Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

/** Legible on any ground: its colours are its own. */
export function InformationIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Circle cx={12} cy={12} r={9} fill="#fff" stroke="#3B3B3B" strokeWidth={2} />
      <Circle cx={12} cy={7.7} r={1.3} fill="#3B3B3B" />
      <Path fill="#3B3B3B" d="M9.7 10.3h3.5v5.6h1.4v1.5H9.6v-1.5H11v-4.1H9.7z" />
    </IconFrame>
  );
}
