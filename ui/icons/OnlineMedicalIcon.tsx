import Svg, { G, Path, Rect } from 'react-native-svg';

/** A smartphone with a plus on its screen. */
export function OnlineMedicalIcon() {
  return (
    <Svg width={16} height={24}>
      <G fill="none" stroke="#4F4F4F" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Rect x={1} y={1} width={14} height={22} rx={2.5} />
        <Path d="M7 5h2M8 10.5v6M5 13.5h6" />
      </G>
    </Svg>
  );
}
