import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A phone that shows a doctor's answer as it arrives. */
export function NotificationPicture() {
  return (
    <Svg width={375} height={310} viewBox="0 0 375 310" aria-hidden>
      <Circle cx={187.5} cy={176} r={132} fill="#dcebf5" />
      <Circle cx={52} cy={92} r={9} fill="#83bce2" opacity={0.5} />
      <Circle cx={330} cy={214} r={12} fill="#83bce2" opacity={0.4} />
      <Circle cx={318} cy={58} r={6} fill="#ec5a42" opacity={0.5} />

      <Path d="M107 310V74a26 26 0 0 1 26-26h109a26 26 0 0 1 26 26v236z" fill="#1a2f62" />
      <Path d="M116 310V76a18 18 0 0 1 18-18h107a18 18 0 0 1 18 18v234z" fill="#fff" />
      <Rect x={165} y={66} width={45} height={7} rx={3.5} fill="#1a2f62" />
      <Rect x={132} y={196} width={111} height={40} rx={10} fill="#f2f2f2" />
      <Rect x={132} y={246} width={111} height={40} rx={10} fill="#f2f2f2" />
      <Rect x={144} y={210} width={60} height={5} rx={2.5} fill="#bdbdbd" />
      <Rect x={144} y={220} width={40} height={5} rx={2.5} fill="#e0e0e0" />
      <Rect x={144} y={260} width={70} height={5} rx={2.5} fill="#bdbdbd" />
      <Rect x={144} y={270} width={48} height={5} rx={2.5} fill="#e0e0e0" />

      <Rect x={69} y={107} width={237} height={72} rx={18} fill="#1a2f62" opacity={0.12} />
      <Rect x={69} y={102} width={237} height={72} rx={18} fill="#fff" />
      <Circle cx={107} cy={138} r={22} fill="#54a1c5" />
      <G transform="translate(92.6 123.6) scale(1.2)">
        <Path
          fill="#fff"
          d="M12 3a6 6 0 0 1 6 6v4l1.7 2.5a1 1 0 0 1 -.8 1.5h-13.8a1 1 0 0 1 -.8-1.5l1.7-2.5v-4a6 6 0 0 1 6-6zM9.4 18.5h5.2a2.6 2.6 0 0 1 -5.2 0z"
        />
      </G>
      <Rect x={143} y={122} width={84} height={8} rx={4} fill="#4f4f4f" />
      <Rect x={143} y={138} width={136} height={6} rx={3} fill="#bdbdbd" />
      <Rect x={143} y={150} width={108} height={6} rx={3} fill="#bdbdbd" />
      <Circle cx={300} cy={106} r={13} fill="#ec5a42" />
      <Path d="M299 99h3v14h-3.2v-10.4l-2.4 1v-2.7z" fill="#fff" />
    </Svg>
  );
}
