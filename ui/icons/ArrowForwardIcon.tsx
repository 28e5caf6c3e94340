import Svg, { Path } from 'react-native-svg';

/** White and of one size: a mark on the coloured rows of the disease ranking. */
export function ArrowForwardIcon() {
  return (
    <Svg width={11} height={11}>
      <Path
        fill="none"
        stroke="#fff"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M1 5.5h9M6.6 2.1L10 5.5 6.6 8.9"
      />
    </Svg>
  );
}
