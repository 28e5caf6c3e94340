import Svg, { Circle, Path, Rect } from 'react-native-svg';

const windows = [85, 109, 133, 157].flatMap((x) => [66, 90, 114].map((y) => ({ x, y })));

/** A test venue among trees */
export function BuildingPicture() {
  return (
    <Svg width={250} height={188} viewBox="0 0 250 188" aria-hidden>
      <Circle cx={125} cy={88} r={84} fill="#e6f2f8" />
      <Path d="M42 62a11 11 0 0 1 21-4a9 9 0 0 1 3 18H44a8 8 0 0 1-2-14z" fill="#fff" />
      <Path d="M190 40a9 9 0 0 1 17-3a8 8 0 0 1 2 15h-18a7 7 0 0 1-1-12z" fill="#fff" />
      <Rect x={76} y={48} width={102} height={124} rx={4} fill="#83bce2" />
      <Rect x={104} y={22} width={46} height={30} rx={4} fill="#54a1c5" />
      <Path d="M124 28h6v6h6v6h-6v6h-6v-6h-6v-6h6z" fill="#fff" />
      {windows.map(({ x, y }) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={12} height={14} rx={2} fill="#fff" />
      ))}
      <Rect x={110} y={140} width={34} height={32} rx={3} fill="#2f8cae" />
      <Path d="M127 140v32" stroke="#e6f2f8" strokeWidth={2} />
      <Path d="M50 172v-22M206 172v-26" stroke="#8a6d52" strokeWidth={5} />
      <Circle cx={50} cy={136} r={19} fill="#6fcf97" />
      <Circle cx={206} cy={130} r={22} fill="#6fcf97" />
      <Path d="M14 172h222" stroke="#bdbdbd" strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
