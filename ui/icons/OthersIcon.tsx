import { Circle } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function OthersIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Circle cx={5} cy={12} r={2} />
      <Circle cx={12} cy={12} r={2} />
      <Circle cx={19} cy={12} r={2} />
    </IconFrame>
  );
}
