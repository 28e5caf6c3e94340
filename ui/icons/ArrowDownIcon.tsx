import Svg, { Path } from 'react-native-svg';

/** White and of one size: a mark on the coloured rows of the disease ranking. */
export function ArrowDownIcon() {
  return (
    <Svg width={9} height={12}>
      <Path
        fill="none"
        stroke="#fff"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M4.5 1v9.7M1.2 7.4l3.3 3.3 3.3-3.3"
      />
    </Svg>
  );
}
