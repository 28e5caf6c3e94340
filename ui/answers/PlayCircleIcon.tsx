import { Path } from 'react-native-svg';
import { IconFrame } from '@/ui/icons/IconFrame';

/** Marks the preview of a video. */
export function PlayCircleIcon() {
  return (
    <IconFrame color="white" size={36}>
      <Path d="M10 16.5l6-4.5-6-4.5zM12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm0 18a8 8 0 1 1 0-16 8 8 0 0 1 0 16z" />
    </IconFrame>
  );
}
