import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function ChevronRightIcon(props: IconProps) {
  return (
    <IconFrame {...props} directed>
      <Path
        fillRule="evenodd"
        d="M15.21 11.29l-4.5-4.5a1 1 0 0 0 -1.42 0a1 1 0 0 0 0 1.42l3.8 3.79l-3.8 3.79a1 1 0 0 0 0 1.42a1 1 0 0 0 .71.29a1 1 0 0 0 .71-.29l4.5-4.5a1 1 0 0 0 0-1.42z"
      />
    </IconFrame>
  );
}
