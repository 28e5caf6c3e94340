import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

/** A photo with a video camera before it. */
export function ImageVideoIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path d="M20 10V5a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h5v-2H4.5l3.5-4.5 2.5 3 .5-.6V12a2 2 0 0 1 2-2zM8 9.5a1.5 1.5 0 1 1 0-3 1.5 1.5 0 0 1 0 3z" />
      <Path d="M12.5 12h5a1 1 0 0 1 1 1v1.700l3.5-2.200v8l-3.5-2.200V20a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1v-7a1 1 0 0 1 1-1z" />
    </IconFrame>
  );
}
