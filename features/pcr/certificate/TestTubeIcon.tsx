import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

export function TestTubeIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M7 2h10a1 1 0 0 1 0 2h-1v13a4 4 0 0 1-8 0V4H7a1 1 0 0 1 0-2zM10 4v6h4V4h-4z"
      />
    </IconFrame>
  );
}
