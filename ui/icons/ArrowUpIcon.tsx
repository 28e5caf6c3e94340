import Svg, { Path } from 'react-native-svg';

/** White and of one size: a mark on the coloured rows of the disease ranking. */
export function ArrowUpIcon() {
  return (
    <Svg width={9} height={12}>
      <Path
        fill="none"
        stroke="#fff"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M4.5 11V1.3M1.2 4.6l3.3-3.3 3.3 3.3"
      />
    </Svg>
  );
}
