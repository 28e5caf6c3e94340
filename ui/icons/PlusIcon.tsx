import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function PlusIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M13 11v-6a1 1 0 0 0 -1-1a1 1 0 0 0 -1 1v6h-6a1 1 0 0 0 -1 1a1 1 0 0 0 1 1h6v6a1 1 0 0 0 1 1a1 1 0 0 0 1-1v-6h6a1 1 0 0 0 1-1a1 1 0 0 0 -1-1h-6z"
      />
    </IconFrame>
  );
}
