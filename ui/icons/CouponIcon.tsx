import Svg, { Circle, Line, Path, Rect } from 'react-native-svg';

const green = '#1AB759';
const gray = '#BDBDBD';

/** A ticket behind the one that counts. */
const TiltedTicket = ({ fill, stroke }: { fill: string; stroke: string }) => (
  <Rect x={17} y={20} width={34} height={19} rx={3} transform="rotate(-18 34 29)" {...{ fill, stroke }} />
);

/** What the store has left of a coupon: its stub, and strokes where the rest was torn off. */
function TornTicket({ fill, stroke, strokes }: { fill: string; stroke: string; strokes: string }) {
  return (
    <>
      <TiltedTicket fill={fill} stroke={stroke} />
      <Path
        d="M17 31h10l-2 3.5 2 3.5-2 3.5 2 3.5-2 3.5 2 3.5H17a3 3 0 0 1-3-3V34a3 3 0 0 1 3-3z"
        fill={fill}
        stroke={stroke}
        strokeWidth={1.5}
      />
      {[36, 41.5, 47].map((y) => (
        <Line key={y} x1={32} x2={40} y1={y} y2={y} stroke={strokes} strokeWidth={2} strokeLinecap="round" />
      ))}
    </>
  );
}

/** A coupon that can be used */
export const CouponIcon = () => (
  <Svg width={68} height={68} viewBox="0 0 68 68">
    <Circle cx={34} cy={34} r={34} fill={green} />
    <TiltedTicket fill="#fff" stroke={green} />
    <Rect x={14} y={31} width={40} height={21} rx={3} fill="#fff" stroke={green} strokeWidth={1.5} />
    <Line x1={25} x2={25} y1={33} y2={51} stroke={green} strokeWidth={1.5} strokeDasharray="2 2" />
  </Svg>
);

/** One that was used or has expired */
export const CouponInactiveIcon = () => (
  <Svg width={68} height={68} viewBox="0 0 68 68">
    <Circle cx={34} cy={34} r={34} fill={gray} />
    <TornTicket fill="#fff" stroke={gray} strokes="#fff" />
  </Svg>
);

export const CouponUsedIcon = () => (
  <Svg width={110} height={110} viewBox="8 8 52 52">
    <TornTicket fill="#fff" stroke={green} strokes={green} />
  </Svg>
);
