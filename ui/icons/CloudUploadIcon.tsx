import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

export function CloudUploadIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path d="M19.35 10.04A7.49 7.49 0 0 0 12 4a7.5 7.5 0 0 0-6.65 4.04A6 6 0 0 0 6 20h13a5 5 0 0 0 .35-9.96zM14 13v4h-4v-4H7l5-5 5 5z" />
    </IconFrame>
  );
}
