import { Circle, Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function CameraBadgeIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M9 3 7.2 5H4a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2h-3.2L15 3zm3 15a5 5 0 1 1 0-10 5 5 0 0 1 0 10z"
      />
      <Circle cx={12} cy={13} r={3.2} />
    </IconFrame>
  );
}
