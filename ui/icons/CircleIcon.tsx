import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function CircleIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20zm0 2a8 8 0 1 1 0 16 8 8 0 1 1 0-16z"
      />
    </IconFrame>
  );
}
