import Svg, { Path } from 'react-native-svg';

/** The corners of a frame */
export function CodeFrame({ width, height }: { width: number | string; height: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 313 58" fill="none">
      <Path
        d="M1 13V1h12M300 1h12v12M312 45v12h-12M13 57H1V45"
        stroke="#E0E0E0"
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
