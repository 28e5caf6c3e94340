import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function BackArrowIcon(props: IconProps) {
  return (
    <IconFrame {...props} directed>
      <Path
        fillRule="evenodd"
        d="M10.06 12l5.22-5.22a1.1 1.1 0 0 0 0-1.56a1.1 1.1 0 0 0 -1.56 0l-6 6a1.1 1.1 0 0 0 0 1.56l6 6a1.1 1.1 0 0 0 1.56 0a1.1 1.1 0 0 0 .32-.78a1.1 1.1 0 0 0 -.32-.78l-5.22-5.22z"
      />
    </IconFrame>
  );
}
