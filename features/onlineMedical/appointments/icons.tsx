import Svg, { Path, Rect } from 'react-native-svg';
import { IconFrame } from '@/ui/icons/IconFrame';

const Box = ({ stroke }: { stroke: string }) => (
  <Rect x={1} y={0.5} width={17} height={17} rx={1.5} fill="#fff" stroke={stroke} />
);

export const TickedBoxIcon = () => (
  <Svg width={18} height={17} viewBox="0 0 19 18">
    <Box stroke="#2F8CAE" />
    <Path fill="#2F8CAE" d="M8.3 13.2L4.4 9.3l1.2-1.2l2.7 2.7l5.3-6l1.3 1.1z" />
  </Svg>
);

export const EmptyBoxIcon = () => (
  <Svg width={18} height={17} viewBox="0 0 19 18">
    <Box stroke="#BDBDBD" />
  </Svg>
);

export const RightArrowIcon = () => (
  <IconFrame size={18} color="#4F4F4F" viewBox="0 0 20 17" directed>
    <Path d="M2 7.7h12.6L10.3 3.4l1.2-1.2L17.8 8.5l-6.3 6.3l-1.2-1.2l4.3-4.3H2z" />
  </IconFrame>
);

export const LinkIcon = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 15 15">
    <Path
      fill="none"
      stroke="#54A1C5"
      strokeWidth={1.7}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M6.6 4.2l1.7-1.7a3 3 0 0 1 4.2 4.2l-1.7 1.7M8.4 10.8l-1.7 1.7a3 3 0 0 1 -4.2-4.2l1.7-1.7M5.6 9.4l3.8-3.8"
    />
  </Svg>
);

/** A sheet with lines of text before another one */
export const CopyIcon = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path
      fill="#fff"
      fillRule="evenodd"
      d="M7 1h7l4 4v9a1 1 0 0 1 -1 1H7a1 1 0 0 1 -1-1V2a1 1 0 0 1 1-1zM8.5 6v1.2h4V6zM8.5 8.6v1.2h7V8.6zM8.5 11.2v1.2h7v-1.2zM3 5h1.5v11.5H14V18H4a1 1 0 0 1 -1-1z"
    />
  </Svg>
);
