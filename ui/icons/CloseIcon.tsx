import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function CloseIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 10.59l-5.29-5.3a1 1 0 0 0 -1.42 0a1 1 0 0 0 0 1.42l5.3 5.29l-5.3 5.29a1 1 0 0 0 0 1.42a1 1 0 0 0 .71.29a1 1 0 0 0 .71-.29l5.29-5.3l5.29 5.3a1 1 0 0 0 1.42 0a1 1 0 0 0 0-1.42l-5.3-5.29l5.3-5.29a1 1 0 0 0 .29-.71a1 1 0 0 0 -.29-.71a1 1 0 0 0 -1.42 0l-5.29 5.3z"
      />
    </IconFrame>
  );
}
