import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function SlidersIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M4 12.17a3 3 0 0 0 -2 2.83a3 3 0 0 0 2 2.83v3.17a1 1 0 0 0 1 1a1 1 0 0 0 1-1v-3.17a3 3 0 0 0 2-2.83a3 3 0 0 0 -2-2.83v-9.17a1 1 0 0 0 -1-1a1 1 0 0 0 -1 1v9.17zM11 5.17a3 3 0 0 0 -2 2.83a3 3 0 0 0 2 2.83v10.17a1 1 0 0 0 1 1a1 1 0 0 0 1-1v-10.17a3 3 0 0 0 2-2.83a3 3 0 0 0 -2-2.83v-2.17a1 1 0 0 0 -1-1a1 1 0 0 0 -1 1v2.17zM18 10.17a3 3 0 0 0 -2 2.83a3 3 0 0 0 2 2.83v5.17a1 1 0 0 0 1 1a1 1 0 0 0 1-1v-5.17a3 3 0 0 0 2-2.83a3 3 0 0 0 -2-2.83v-7.17a1 1 0 0 0 -1-1a1 1 0 0 0 -1 1v7.17zM11 8a1 1 0 0 1 1-1a1 1 0 0 1 1 1a1 1 0 0 1 -1 1a1 1 0 0 1 -1-1zM19 12a1 1 0 0 0 -1 1a1 1 0 0 0 1 1a1 1 0 0 0 1-1a1 1 0 0 0 -1-1zM4 15a1 1 0 0 1 1-1a1 1 0 0 1 1 1a1 1 0 0 1 -1 1a1 1 0 0 1 -1-1z"
      />
    </IconFrame>
  );
}
