import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function GlobeIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 2a10 10 0 1 0 0 20a10 10 0 0 0 0-20zM12 4a8 8 0 1 1 0 16a8 8 0 0 1 0-16z"
      />
      <Path
        fillRule="evenodd"
        d="M12 2a5 10 0 1 0 0 20a5 10 0 0 0 0-20zM12 4a3 8 0 1 1 0 16a3 8 0 0 1 0-16z"
      />
      <Path d="M3.2 8h17.6v2h-17.6zM3.2 14h17.6v2h-17.6z" />
    </IconFrame>
  );
}
