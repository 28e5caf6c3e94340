import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function ClockIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 2a10 10 0 1 0 0 20a10 10 0 0 0 0-20zM12 4a8 8 0 1 1 0 16a8 8 0 0 1 0-16z"
      />
      <Path d="M11 7a1 1 0 0 1 2 0v4.4l3 1.75a1 1 0 0 1-1 1.73l-3.5-2a1 1 0 0 1-.5-.88z" />
    </IconFrame>
  );
}
