import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function FileIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M19.71 7.29l-5-5a1 1 0 0 0 -.71-.29h-7q-1.24 0-2.12.88q-.88.88-.88 2.12v14q0 1.24.88 2.12q.88.88 2.12.88h10q1.24 0 2.12-.88q.88-.88.88-2.12v-11a1 1 0 0 0 -.29-.71zM18 19v-10h-4a1 1 0 0 1 -1-1v-4h-6q-.41 0-.71.29q-.29.3-.29.71v14q0 .41.29.71q.3.29.71.29h10q.41 0 .71-.29q.29-.3.29-.71zM15 5.41l1.59 1.59h-1.59v-1.59zM9 11.5h6a1 1 0 0 1 1 1a1 1 0 0 1 -1 1h-6a1 1 0 0 1 -1-1a1 1 0 0 1 1-1zM9 15.5h6a1 1 0 0 1 1 1a1 1 0 0 1 -1 1h-6a1 1 0 0 1 -1-1a1 1 0 0 1 1-1z"
      />
    </IconFrame>
  );
}
