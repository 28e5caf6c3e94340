import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function PointIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 0a12 12 0 0 0 -12 12a12 12 0 0 0 12 12a12 12 0 0 0 12-12a12 12 0 0 0 -12-12zM7.7 18v-12a1.3 1.3 0 0 1 1.3-1.3h3.9q2.07 0 3.53 1.47q1.47 1.46 1.47 3.53q0 2.07-1.47 3.53q-1.46 1.47-3.53 1.47h-2.6v3.3a1.3 1.3 0 0 1 -1.3 1.3a1.3 1.3 0 0 1 -1.3-1.3zM12.9 12.1h-2.6v-4.8h2.6q.99 0 1.7.7q.7.71.7 1.7q0 .99-.7 1.7q-.71.7-1.7.7z"
      />
    </IconFrame>
  );
}
