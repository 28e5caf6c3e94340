import { Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

/** The solid heart of a favourite; `HeartIcon` is its outline. */
export function FavoriteIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <Path d="M3.79 13.3l7.5 7.6a1.01 1.01 0 0 0 1.42 0l7.5-7.6a.99.99 0 0 0 .05-.05q1.48-1.71 1.39-3.97q-.08-2.25-1.68-3.85q-1.6-1.6-3.85-1.68q-2.26-.09-3.97 1.39a1.16 1.16 0 0 0 -.06.05l-.09.1l-.09-.1a1.01 1.01 0 0 1 -.06-.05q-1.71-1.48-3.97-1.39q-2.25.08-3.85 1.68q-1.6 1.6-1.68 3.85q-.09 2.26 1.39 3.97a1.17 1.17 0 0 0 .05.05z" />
    </IconFrame>
  );
}
