import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function PencilIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path d="M3 17.25V21h3.75L17.8 9.95l-3.75-3.75zM20.7 7.05a1 1 0 0 0 0-1.41l-2.34-2.34a1 1 0 0 0-1.41 0l-1.83 1.83 3.75 3.75z" />
    </IconFrame>
  );
}
