import { useId, type ReactNode } from 'react';
import Svg from 'react-native-svg';
import { device } from '@/platform/device';
import { primaryTheme, type ColorToken } from '@/ui/theme';
import { IconGradient } from './IconGradient';

/** A theme colour, the brand gradient, a "#" value or a standard colour name. */
export type IconColor = ColorToken | 'gradient' | (string & {});

export interface IconProps {
  color: IconColor;
  size: number | string;
}

export interface IconFrameProps extends IconProps {
  /** Empty: one unit per px, and what reaches beyond `size` is cut off. */
  viewBox?: string;
  /** Points along the line, so the other way where lines run from right to left. */
  directed?: boolean;
  children?: ReactNode;
}

function isColorToken(color: string): color is ColorToken {
  return Object.hasOwn(primaryTheme.color, color);
}

/** The square drawing under the icons; shapes without a fill of their own take the colour. */
export function IconFrame({
  color,
  size,
  viewBox = '0 0 24 24',
  directed = false,
  children,
}: IconFrameProps) {
  // A browser looks ids up in the whole page, where the first drawing that holds one may be hidden.
  const gradientId = `gradient${useId()}`;
  const isGradient = color === 'gradient';
  const plainColor = isColorToken(color) ? primaryTheme.color[color] : color;
  return (
    <Svg
      width={size}
      height={size}
      viewBox={viewBox || undefined}
      // What is touched is the button, which stays where its icon changes.
      style={{ pointerEvents: 'none', transform: directed && device.isRTL ? [{ scaleX: -1 }] : undefined }}
      fill={isGradient ? `url(#${gradientId})` : plainColor}
    >
      {children}
      {isGradient && <IconGradient id={gradientId} />}
    </Svg>
  );
}
