import Svg, { Path } from 'react-native-svg';
import type { IconProps } from './IconFrame';

/** Of one size; the colour is a colour value, not a theme token. */
export function TrashCloseIcon({ color }: IconProps) {
  return (
    <Svg width={29} height={33} viewBox="0 0 29 33">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M9.3 5.5v-1.5q0-1.33.94-2.26q.93-.94 2.26-.94h4q1.33 0 2.26.94q.94.93.94 2.26v1.5h6.3a1.5 1.5 0 0 1 1.5 1.5a1.5 1.5 0 0 1 -1.5 1.5h-23a1.5 1.5 0 0 1 -1.5-1.5a1.5 1.5 0 0 1 1.5-1.5h6.3zM11.7 5.5h5.6v-1.5q0-.33-.23-.57q-.24-.23-.57-.23h-4q-.33 0-.57.23q-.23.24-.23.57v1.5zM25 11h-21l1.6 18.3a3 3 0 0 0 3 2.7h11.8a3 3 0 0 0 3-2.7l1.6-18.3zM12.7 16v10a1.2 1.2 0 0 1 -1.2 1.2a1.2 1.2 0 0 1 -1.2-1.2v-10a1.2 1.2 0 0 1 1.2-1.2a1.2 1.2 0 0 1 1.2 1.2zM18.7 16v10a1.2 1.2 0 0 1 -1.2 1.2a1.2 1.2 0 0 1 -1.2-1.2v-10a1.2 1.2 0 0 1 1.2-1.2a1.2 1.2 0 0 1 1.2 1.2z"
      />
    </Svg>
  );
}
