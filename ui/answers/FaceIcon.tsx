import Svg, { Circle, Path } from 'react-native-svg';

/** By the id of the option, from very good to worst: the colour and the mouth. */
const faces: Record<number, [color: string, mouth: string]> = {
  183: ['#2ac769', 'M11 22c1.5 6.5 16.5 6.5 18 0z'],
  184: ['#8bc97a', 'M12 24c3.5 4.5 12.5 4.5 16 0'],
  185: ['#f2c94c', 'M13 26h14'],
  186: ['#f2994a', 'M13 28c3-4 11-4 14 0'],
  187: ['#eb5757', 'M12 30c1.5-7 14.5-7 16 0z'],
};

/** A face of the scale; nothing for an option that has none. */
export function FaceIcon({ id, size }: { id: number; size: number }) {
  const face = faces[id];
  if (!face) return null;
  const [color, mouth] = face;
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40">
      <Circle cx={20} cy={20} r={19} fill={color} />
      <Circle cx={13.5} cy={16} r={2.2} fill="#fff" />
      <Circle cx={26.5} cy={16} r={2.2} fill="#fff" />
      <Path
        d={mouth}
        fill={mouth.endsWith('z') ? '#fff' : 'none'}
        stroke="#fff"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
