import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function ChevronDownIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path d="M12 12.7l3.5-3.5a1 1 0 0 1 1.5 1.4l-4.3 4.2a1 1 0 0 1-1.4 0l-4.3-4.2a1 1 0 0 1 1.5-1.4z" />
    </IconFrame>
  );
}
