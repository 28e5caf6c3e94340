import { encodeQR } from 'qr';
import { useId, useMemo } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

interface Props {
  value: string;
  size: number;
  /** What the code is for, for screen readers */
  label: string;
}

/**
 * A two-dimensional code, with the white edge that readers need around it. The white is part of the picture: browsers and
 * phones that darken light pages would darken a view's colour, and leave black on black. The black is a gradient: some
 * browsers turn a plain one white.
 */
export function QrCode({ value, size, label }: Props) {
  const rows = useMemo(() => encodeQR(value, 'raw', { border: 2 }), [value]);
  const ink = useId();
  const dark = rows.flatMap((row, y) => row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])));
  return (
    <View
      // Phones drop a view without a colour of its own, and all that it says, unless it is read aloud.
      accessible
      role="img"
      aria-label={label}
      accessibilityIgnoresInvertColors
      style={{ width: size, height: size }}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${rows.length} ${rows.length}`}>
        <Defs>
          <LinearGradient id={ink}>
            <Stop offset={0} stopColor="#000" />
            <Stop offset={1} stopColor="#000" />
          </LinearGradient>
        </Defs>
        <Path d={`M0 0h${rows.length}v${rows.length}H0z`} fill="#fff" />
        <Path d={dark.join('')} fill={`url(#${ink})`} />
      </Svg>
    </View>
  );
}
