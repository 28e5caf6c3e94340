import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function HomeCareIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M11.4 2.7l-11 8.3a1 1 0 0 0 -.2 1.4a1 1 0 0 0 1.4.2l1.4-1.06v8.96a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1v-8.96l1.4 1.06a1 1 0 0 0 1.4-.2a.99.99 0 0 0 .19-.74a1 1 0 0 0 -.39-.66l-11-8.3a1 1 0 0 0 -1.2 0zM5 19.5v-9.47l7-5.28l7 5.28v9.47h-3.3v-3.8q0-1.53-1.08-2.62q-1.09-1.08-2.62-1.08q-1.53 0-2.62 1.08q-1.08 1.09-1.08 2.62v3.8h-3.3zM10.3 19.5h3.4v-3.8q0-.7-.5-1.2q-.5-.5-1.2-.5q-.7 0-1.2.5q-.5.5-.5 1.2v3.8z"
      />
    </IconFrame>
  );
}
