import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function ScarIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 10.59l6.29-6.3a1 1 0 0 1 1.42 0a1 1 0 0 1 .29.71a1 1 0 0 1 -.29.71l-6.3 6.29l2.5 2.49a1 1 0 0 1 .29.71a1 1 0 0 1 -.29.71a1 1 0 0 1 -.71.29a1 1 0 0 1 -.71-.29l-2.49-2.5l-6.29 6.3a1 1 0 0 1 -.71.29a1 1 0 0 1 -.71-.29a1 1 0 0 1 0-1.42l6.3-6.29l-2.5-2.49a1 1 0 0 1 0-1.42a1 1 0 0 1 1.42 0l2.49 2.5z"
      />
    </IconFrame>
  );
}
