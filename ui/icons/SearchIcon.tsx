import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function SearchIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M2.5 10.5a8 8 0 0 1 8-8a8 8 0 0 1 8 8a8 8 0 0 1 -1.68 4.91l4.89 4.88a1 1 0 0 1 0 1.42a1 1 0 0 1 -1.42 0l-4.88-4.89a8.01 8.01 0 0 1 -4.91 1.68a8 8 0 0 1 -8-8zM4.5 10.5a6 6 0 0 1 6-6a6 6 0 0 1 6 6a6 6 0 0 1 -6 6a6 6 0 0 1 -6-6z"
      />
    </IconFrame>
  );
}
