import Svg, { Path } from 'react-native-svg';

/** White and of one size: the marks on the coloured rows of the disease ranking. */
const arrow = (width: number, height: number, path: string) =>
  function TrendIcon() {
    return (
      <Svg width={width} height={height}>
        <Path
          fill="none"
          stroke="#fff"
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
          d={path}
        />
      </Svg>
    );
  };

export const ArrowUpIcon = arrow(9, 12, 'M4.5 11V1.3M1.2 4.6l3.3-3.3 3.3 3.3');
export const ArrowDownIcon = arrow(9, 12, 'M4.5 1v9.7M1.2 7.4l3.3 3.3 3.3-3.3');
export const ArrowForwardIcon = arrow(11, 11, 'M1 5.5h9M6.6 2.1L10 5.5 6.6 8.9');
