import { G, Path } from 'react-native-svg';
import { IconFrame, type IconProps } from './IconFrame';

/** The syringe of vaccinations. */
export function NeedleIcon(props: IconProps) {
  return (
    <IconFrame {...props}>
      <G transform="rotate(45 12 12)">
        <Path d="M9 -1h6v2h-2v3h4v2h-10v-2h4v-3h-2zM11.3 19h1.4v6h-1.4z" />
        <Path
          fillRule="evenodd"
          d="M8 6h8v11a2 2 0 0 1-2 2h-4a2 2 0 0 1-2-2zM10 6v2.5h2v1.5h-2v2h2v1.5h-2v3.5h4v-11z"
        />
      </G>
    </IconFrame>
  );
}
