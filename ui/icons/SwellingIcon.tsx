import { Circle } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function SwellingIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Circle cx={14.5} cy={7.5} r={4.5} />
      <Circle cx={6.5} cy={14.5} r={2.5} />
      <Circle cx={17.5} cy={17.5} r={2.5} />
    </IconFrame>
  );
}
