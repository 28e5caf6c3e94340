import { Path } from 'react-native-svg';
import { IconFrame, type IconFrameProps } from './IconFrame';

export function NoteIcon({ viewBox = '0 0 12 15', ...props }: IconFrameProps) {
  return (
    <IconFrame {...props} viewBox={viewBox}>
      <Path
        fillRule="evenodd"
        d="M1.5 0h6v3.5a1 1 0 0 0 1 1h3.5v9a1.5 1.5 0 0 1 -1.5 1.5h-9a1.5 1.5 0 0 1 -1.5-1.5v-12a1.5 1.5 0 0 1 1.5-1.5zM8.5 0l3.5 3.5h-3.5v-3.5zM3 7h6a.5.5 0 0 1 .5.5a.5.5 0 0 1 -.5.5h-6a.5.5 0 0 1 -.5-.5a.5.5 0 0 1 .5-.5zM3 9.25h6a.5.5 0 0 1 .5.5a.5.5 0 0 1 -.5.5h-6a.5.5 0 0 1 -.5-.5a.5.5 0 0 1 .5-.5zM3 11.5h3.5a.5.5 0 0 1 .5.5a.5.5 0 0 1 -.5.5h-3.5a.5.5 0 0 1 -.5-.5a.5.5 0 0 1 .5-.5z"
      />
    </IconFrame>
  );
}
