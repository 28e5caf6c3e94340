import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

export function BellIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M12 2a6.5 6.5 0 0 1 6.5 6.5v4.6l1.63 2.35a1 1 0 0 1 -.83 1.55h-14.6a1 1 0 0 1 -.83-1.55l1.63-2.35v-4.6a6.5 6.5 0 0 1 6.5-6.5zM12 4a4.5 4.5 0 0 0 -4.5 4.5v5.2l-.9 1.3h10.8l-.9-1.3v-5.2a4.5 4.5 0 0 0 -4.5-4.5zM9.4 18.5h5.2a2.6 2.6 0 0 1 -5.2 0z"
      />
    </IconFrame>
  );
}
