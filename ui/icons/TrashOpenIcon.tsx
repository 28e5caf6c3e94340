import Svg, { Path } from 'react-native-svg';
import type { IconProps } from './IconFrame';

/** Of one size; the colour is a colour value, not a theme token. */
export function TrashOpenIcon({ color }: IconProps) {
  return (
    <Svg width={29} height={29} viewBox="0 0 29 29">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M8.53 6.1l-.68-1.88a1.1 1.1 0 0 1 .65-1.41l6.58-2.39a1.11 1.11 0 0 1 1.41.65l.69 1.88l6.01-2.19a1.4 1.4 0 0 1 1.8.84a1.4 1.4 0 0 1 -.05 1.07a1.41 1.41 0 0 1 -.79.73l-20.67 7.52a1.4 1.4 0 0 1 -1.8-.84a1.4 1.4 0 0 1 .05-1.07a1.41 1.41 0 0 1 .79-.73l6.01-2.18zM10.6 5.35l4.51-1.65l-.31-.84l-4.51 1.64l.31.85zM24.5 13h-20l1.3 12.8a3 3 0 0 0 3 2.6h11.4a3 3 0 0 0 3-2.6l1.3-12.8zM12.8 17.2v6.8a1.1 1.1 0 0 1 -1.1 1.1a1.1 1.1 0 0 1 -1.1-1.1v-6.8a1.1 1.1 0 0 1 1.1-1.1a1.1 1.1 0 0 1 1.1 1.1zM18.4 17.2v6.8a1.1 1.1 0 0 1 -1.1 1.1a1.1 1.1 0 0 1 -1.1-1.1v-6.8a1.1 1.1 0 0 1 1.1-1.1a1.1 1.1 0 0 1 1.1 1.1z"
      />
    </Svg>
  );
}
