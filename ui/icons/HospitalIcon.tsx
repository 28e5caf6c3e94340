import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function HospitalIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path
        fillRule="evenodd"
        d="M6.5 4v5h-2.5q-.83 0-1.41.59q-.59.58-.59 1.41v10a1 1 0 0 0 1 1h18a1 1 0 0 0 1-1v-10q0-.83-.59-1.41q-.58-.59-1.41-.59h-2.5v-5q0-.83-.59-1.41q-.58-.59-1.41-.59h-7q-.83 0-1.41.59q-.59.58-.59 1.41zM8.5 4v5h7v-5h-7zM12.7 5v.9h.9a.7.7 0 0 1 .7.7a.7.7 0 0 1 -.7.7h-.9v.9a.7.7 0 0 1 -.7.7a.7.7 0 0 1 -.7-.7v-.9h-.9a.7.7 0 0 1 -.7-.7a.7.7 0 0 1 .7-.7h.9v-.9a.7.7 0 0 1 .7-.7a.7.7 0 0 1 .7.7zM20 11v9h-16v-9h16zM6 13h2v2h-2v-2zM13 13v2h-2v-2h2zM16 13h2v2h-2v-2zM8 17h-2v2h2v-2zM13 19v-2h-2v2h2zM18 17h-2v2h2v-2z"
      />
    </IconFrame>
  );
}
