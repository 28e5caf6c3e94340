import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

export function CapsuleIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M8.04 8.04l4-4a1.02 1.02 0 0 0 .03-.03q1.66-1.52 3.91-1.48q2.25.05 3.85 1.64q1.59 1.6 1.64 3.85q.04 2.25-1.48 3.91a1.1 1.1 0 0 0 -.03.03l-4 4l-4 4a1.02 1.02 0 0 0 -.03.03q-1.66 1.52-3.91 1.48q-2.25-.05-3.85-1.64q-1.59-1.6-1.64-3.85q-.04-2.25 1.48-3.91a1.1 1.1 0 0 0 .03-.03l4-4zM8.75 10.16l-3.28 3.28q-.97 1.06-.94 2.5q.03 1.45 1.06 2.47q1.02 1.03 2.47 1.06q1.44.03 2.5-.94l3.28-3.28l-5.09-5.09zM15.25 13.84l-5.09-5.09l3.28-3.28q1.06-.97 2.5-.94q1.45.03 2.47 1.06q1.03 1.02 1.06 2.47q.03 1.44-.94 2.5l-3.28 3.28z"
      />
    </IconFrame>
  );
}
