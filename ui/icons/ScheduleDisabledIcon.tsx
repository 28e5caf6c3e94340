import Svg, { Path } from 'react-native-svg';

/** The cross of a time slot without places. */
export function ScheduleDisabledIcon() {
  return (
    <Svg width={32} height={32}>
      <Path stroke="#BDBDBD" strokeWidth={2} d="M8.4 8.9l14.2 14.2M22.6 8.9L8.4 23.1" />
    </Svg>
  );
}
