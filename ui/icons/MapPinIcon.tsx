import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function MapPinIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 2a8 8 0 0 0-8 8c0 5.4 6.9 11.4 7.3 11.8a1 1 0 0 0 1.4 0c.4-.4 7.3-6.4 7.3-11.8a8 8 0 0 0-8-8zM12 4a6 6 0 0 1 6 6c0 3.5-4 7.8-6 9.7c-2-1.9-6-6.2-6-9.7a6 6 0 0 1 6-6zM12 6.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7zM12 8.5a1.5 1.5 0 1 1 0 3a1.5 1.5 0 0 1 0-3z"
      />
    </IconFrame>
  );
}
