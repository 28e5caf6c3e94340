import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function PhoneCallIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M4 3h3.6a1 1 0 0 1 1 .8l.7 3.4a1 1 0 0 1-.3.9l-1.8 1.8a14 14 0 0 0 6.9 6.9l1.8-1.8a1 1 0 0 1 .9-.3l3.4.7a1 1 0 0 1 .8 1v3.6a1 1 0 0 1-1 1c-9.4 0-17-7.6-17-17a1 1 0 0 1 1-1zM5 5q.1 1.5.6 3l1.5-1.4l-.3-1.6zM19 19q-1.5-.1-3-.6l1.4-1.5l1.6.3z"
      />
      <Path d="M15 3h5a1 1 0 0 1 1 1v5a1 1 0 0 1-2 0v-2.6l-4.3 4.3a1 1 0 0 1-1.4-1.4l4.3-4.3h-2.6a1 1 0 0 1 0-2z" />
    </IconFrame>
  );
}
