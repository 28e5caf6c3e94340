import { Path, Rect } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

export function HeartSquareIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Rect width={24} height={24} rx={6.857} />
      <Path
        fill="#fff"
        d="M12 18.4l-5.3-5.2a3.6 3.6 0 0 1 0-5.1 3.6 3.6 0 0 1 5.1 0l.2.2.2-.2a3.6 3.6 0 0 1 5.1 0 3.6 3.6 0 0 1 0 5.1z"
      />
    </IconFrame>
  );
}
