import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function QrcodeScanIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M2 4.5v2.5a1 1 0 0 0 1 1a1 1 0 0 0 1-1v-2.5q0-.5.5-.5h2.5a1 1 0 0 0 1-1a1 1 0 0 0 -1-1h-2.5q-1.04 0-1.77.73q-.73.73-.73 1.77zM19.5 2h-2.5a1 1 0 0 0 -1 1a1 1 0 0 0 1 1h2.5q.5 0 .5.5v2.5a1 1 0 0 0 1 1a1 1 0 0 0 1-1v-2.5q0-1.04-.73-1.77q-.73-.73-1.77-.73zM11.3 6.5h-4.8v4.8h4.8v-4.8zM12.7 6.5h4.8v4.8h-4.8v-4.8zM9.8 8h-1.8v1.8h1.8v-1.8zM14.2 8h1.8v1.8h-1.8v-1.8zM11.3 12.7h-4.8v4.8h4.8v-4.8zM14.6 12.7h-1.9v1.9h1.4v1h-1.4v1.9h1.9v-1.5h1v1.5h1.9v-1.9h-1.5v-1h1.5v-1.9h-1.9v1.5h-1v-1.5zM9.8 14.2h-1.8v1.8h1.8v-1.8zM4.5 22h2.5a1 1 0 0 0 1-1a1 1 0 0 0 -1-1h-2.5q-.5 0-.5-.5v-2.5a1 1 0 0 0 -1-1a1 1 0 0 0 -1 1v2.5q0 1.04.73 1.77q.73.73 1.77.73zM22 19.5v-2.5a1 1 0 0 0 -1-1a1 1 0 0 0 -1 1v2.5q0 .5-.5.5h-2.5a1 1 0 0 0 -1 1a1 1 0 0 0 1 1h2.5q1.04 0 1.77-.73q.73-.73.73-1.77z"
      />
    </IconFrame>
  );
}
