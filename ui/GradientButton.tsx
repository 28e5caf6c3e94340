import type { ReactNode } from 'react';
import { StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { FuriText } from './FuriText';
import { Gradient, type GradientPreset } from './Gradient';
import { IconSelector, type IconType } from './IconSelector';
import { Spinner } from './Spinner';
import { textContent } from './textContent';
import { primaryTheme, type ColorToken, type FontSizeToken, type FontWeightToken } from './theme';
import type { ThemedTextProps } from './ThemedText';
import { Touchable } from './Touchable';

interface SizePreset {
  height: number;
  ring: number;
  textSize: FontSizeToken;
  weight: FontWeightToken;
  iconSize: number;
}

export const buttonSizeMap = {
  xl: { height: 68, ring: 2, textSize: 'm3', weight: 'bold', iconSize: 20 },
  x1: { height: 60, ring: 2, textSize: 'm2', weight: 'bold', iconSize: 20 },
  x: { height: 60, ring: 2, textSize: 'm3', weight: 'bold', iconSize: 20 },
  l: { height: 46, ring: 2, textSize: 'm1', weight: 'bold', iconSize: 18 },
  m: { height: 42, ring: 3, textSize: 'm2', weight: 'normal', iconSize: 18 },
  s: { height: 32, ring: 0, textSize: 'm1', weight: 'bold', iconSize: 16 },
  ms: { height: 32, ring: 0, textSize: 's3', weight: 'bold', iconSize: 16 },
  s1: { height: 28, ring: 1, textSize: 'm1', weight: 'bold', iconSize: 18 },
  s2: { height: 44, ring: 1, textSize: 'm2', weight: 'bold', iconSize: 18 },
  s3: { height: 34, ring: 2, textSize: 'm1', weight: 'bold', iconSize: 18 },
} satisfies Record<string, SizePreset>;

interface ColorPreset {
  face: GradientPreset;
  ring: ColorToken;
  text: ColorToken;
  opacity?: number;
}

export const buttonColorMap = {
  white: { face: 'white', ring: 'primary', text: 'primary' },
  whiteOpacity: { face: 'white', ring: 'transparent', text: 'gray2', opacity: 0.9 },
  primary: { face: 'primary', ring: 'white', text: 'white' },
  disabled: { face: 'disabled', ring: 'white', text: 'white' },
  disabled2: { face: 'gray4', ring: 'white', text: 'white' },
  red: { face: 'red', ring: 'white', text: 'white' },
  red1: { face: 'red1', ring: 'white', text: 'white' },
  red4: { face: 'red4', ring: 'white', text: 'white' },
  green: { face: 'green', ring: 'white', text: 'white' },
  green2: { face: 'green2', ring: 'white', text: 'white' },
  green4: { face: 'green4', ring: 'white', text: 'white' },
  yellow: { face: 'yellow', ring: 'white', text: 'white' },
  gray6: { face: 'gray6', ring: 'transparent', text: 'gray2' },
  gray9: { face: 'gray9', ring: 'transparent', text: 'gray2' },
  brown: { face: 'brown', ring: 'white', text: 'white' },
} satisfies Record<string, ColorPreset>;

export type ButtonSize = keyof typeof buttonSizeMap;
export type ButtonColor = keyof typeof buttonColorMap;

export interface GradientButtonProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
  size?: ButtonSize;
  color?: ButtonColor;
  icon?: IconType;
  /** A spinner stands in for the label, and presses are ignored. */
  isLoading?: boolean;
  loadingColor?: string;
  shadow?: boolean;
  textSize?: FontSizeToken;
  weight?: FontWeightToken;
  align?: ThemedTextProps['align'];
  lineHeight?: ThemedTextProps['lineHeight'];
  isShowFuri?: boolean;
  children?: ReactNode;
}

/** The app's pill button. A disabled one looks as its colour says: the screen chooses that too. */
export function GradientButton({
  size = 'm',
  color = 'primary',
  icon,
  isLoading = false,
  disabled = false,
  loadingColor = '#fff',
  shadow = true,
  textSize,
  weight,
  align = 'center',
  lineHeight,
  isShowFuri = false,
  style,
  children,
  ...touchableProps
}: GradientButtonProps) {
  const { height, ring, iconSize, ...text }: SizePreset = buttonSizeMap[size];
  const preset: ColorPreset = buttonColorMap[color];
  const label = textContent(children);
  /** How far above and below a low button a finger still counts, px */
  const reach = Math.max(0, (44 - height) / 2);
  const area = {
    // A label of two lines makes the pill higher.
    minHeight: height,
    justifyContent: 'center' as const,
    padding: ring,
    borderRadius: height / 2,
    backgroundColor: primaryTheme.color[preset.ring],
    opacity: isLoading ? 0.6 : (preset.opacity ?? 1),
  };
  const face = { inset: ring, borderRadius: height / 2 - ring };
  // Keeps two lines off the edges; one line has its place without.
  const content = { paddingVertical: Math.min(4, height / 2 - ring - 12) };
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityState={{ disabled: disabled || isLoading, busy: isLoading }}
      hitSlop={{ top: reach, bottom: reach }}
      {...touchableProps}
      disabled={disabled || isLoading}
      style={[area, shadow && styles.shadow, style]}
    >
      {/* Beside the label, not around it: on phones a face that grows with its button fills the whole page. */}
      <Gradient color={preset.face} style={[styles.face, face]} />
      <View style={[styles.content, content]}>
        {icon && (
          <View style={styles.icon}>
            <IconSelector type={icon} size={iconSize} color={preset.text} />
          </View>
        )}
        {isLoading ? (
          <Spinner size={18} color={loadingColor} />
        ) : label !== undefined ? (
          <View style={styles.label}>
            <FuriText
              text={label}
              color={preset.text}
              size={textSize ?? text.textSize}
              weight={weight ?? text.weight}
              align={align}
              lineHeight={lineHeight}
              showFuri={isShowFuri}
            />
          </View>
        ) : (
          children
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)' },
  face: { position: 'absolute' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  icon: { marginEnd: 6 },
  label: { flexShrink: 1 },
});
