import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

/** A folded map, for what opens one. */
export function MapIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M8.5 3L15.5 6L21 3.6V18.4L15.5 21L8.5 18L3 20.4V5.6zM5 7L7.5 5.8V16.2L5 17.3zM9.5 5.7L14.5 7.8V18.3L9.5 16.2zM16.5 7.8L19 6.7V17L16.5 18.2z"
      />
    </IconFrame>
  );
}
