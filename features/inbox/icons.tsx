import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { IconFrame, type IconProps } from '@/ui/icons/IconFrame';

/** What only the inbox draws: the figures of the kinds of notice, and the marks of a notice. */

export const OfficeBuildingIcon = (props: IconProps) => (
  <IconFrame {...props}>
    <Path
      fillRule="evenodd"
      d="M5 3h14v16h2v2h-18v-2h2zM7 5v14h3v-5h4v5h3v-14zM8.5 7h2.5v2h-2.5zM13 7h2.5v2h-2.5zM8.5 10.5h2.5v2h-2.5zM13 10.5h2.5v2h-2.5z"
    />
  </IconFrame>
);

export const ThermometerPlusIcon = ({ color }: Pick<IconProps, 'color'>) => (
  <IconFrame color={color} size={20} viewBox="0 0 18 18">
    <Path
      fillRule="evenodd"
      d="M3 3a3 3 0 0 1 6 0v7.3a4.5 4.5 0 1 1-6 0zM5 3v8.4l-.7.5a2.5 2.5 0 1 0 3.4 0l-.7-.5v-8.4a1 1 0 0 0-2 0zM5.5 6h1v7a1.2 1.2 0 1 1-1 0zM12.2 1h1.6v2.2h2.2v1.6h-2.2v2.2h-1.6v-2.2h-2.2v-1.6h2.2z"
    />
  </IconFrame>
);

/** A disc of its own colour with a white figure. */
const disc =
  (ground: string, figure: React.ReactNode) =>
  // eslint-disable-next-line react/display-name -- named where it is kept
  () => (
    <Svg width={32} height={32} viewBox="0 0 32 32">
      <Circle cx="16" cy="16" r="16" fill={ground} />
      {figure}
    </Svg>
  );

export const CouponTicketIcon = disc(
  '#1AB759',
  <Path
    d="M7 10.5h18v3.2a2.4 2.4 0 0 0 0 4.6v3.2h-18v-3.2a2.4 2.4 0 0 0 0-4.6zM13 11.8v1.4M13 14.4v1.4M13 17v1.4M13 19.6v1.4"
    fill="none"
    stroke="#fff"
    strokeWidth={1.4}
    strokeLinecap="round"
    strokeLinejoin="round"
  />,
);

export const HospitalCrossIcon = disc(
  '#C4C72A',
  <Path
    fill="#fff"
    fillRule="evenodd"
    d="M11 8h10v4h5v12h-8v-4h-4v4h-8v-12h5zM15 10v2h-2v2h2v2h2v-2h2v-2h-2v-2zM8.5 15.5h2v2.5h-2zM21.5 15.5h2v2.5h-2z"
  />,
);

export const ClipboardIcon = disc(
  '#2A98C7',
  <Path
    fill="#fff"
    fillRule="evenodd"
    d="M13 7h6v2h3.5v16h-13v-16h3.5zM12 13v1.6h8v-1.6zM12 16.5v1.6h8v-1.6zM12 20v1.6h8v-1.6z"
  />,
);

export const OpenLockIcon = (props: IconProps) => (
  <IconFrame {...props}>
    <Path
      fillRule="evenodd"
      d="M9 9.5h8q3 0 3 3v6.500q0 3-3 3h-10q-3 0-3-3v-6.500q0-3 3-3v-2.500q0-5 5-5q3.700 0 4.700 3l-1.900.6q-.700-1.600-2.800-1.600q-3 0-3 3zM7 11.500q-1 0-1 1v6.500q0 1 1 1h10q1 0 1-1v-6.500q0-1-1-1z"
    />
  </IconFrame>
);

/** A sheet, or several of them */
export const DocumentIcon = ({ color, size, stacked = false }: IconProps & { stacked?: boolean }) => (
  <IconFrame color={color} size={size}>
    {stacked && <Path d="M7 2h11v2h-9v13h-2z" />}
    {stacked ? (
      <Rect x="10" y="6" width="10" height="15" rx="1" />
    ) : (
      <Path
        fillRule="evenodd"
        d="M5 2h9l5 5v15h-14zM8 11v1.500h8v-1.500zM8 14v1.500h8v-1.500zM8 17v1.500h5v-1.500z"
      />
    )}
  </IconFrame>
);
