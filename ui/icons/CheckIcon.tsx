import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function CheckIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M9.93 15.67l-4.1-3.94a1.2 1.2 0 0 0 -1.7.04a1.19 1.19 0 0 0 -.33.85a1.21 1.21 0 0 0 .37.85l5 4.8a1.2 1.2 0 0 0 1.7-.04a1.03 1.03 0 0 1 .03-.04l9-10.2a1.2 1.2 0 0 0 -.11-1.69a1.19 1.19 0 0 0 -.86-.3a1.21 1.21 0 0 0 -.83.41l-8.17 9.26z"
      />
    </IconFrame>
  );
}
