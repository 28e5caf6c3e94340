import { Children, type ReactNode } from 'react';
import { Platform, Text, type TextProps, type TextStyle } from 'react-native';
import { textContent } from './textContent';
import { primaryTheme, type ColorToken, type FontSizeToken, type FontWeightToken } from './theme';

export interface ThemedTextProps extends TextProps {
  weight?: FontWeightToken;
  size?: FontSizeToken;
  /** px; a text may carry the unit */
  lineHeight?: number | string;
  color?: ColorToken;
  underline?: boolean;
  letterSpacing?: number;
  align?: 'left' | 'center' | 'right';
  textAlignVertical?: TextStyle['textAlignVertical'];
}

// A browser falls back to a serif face for a family that is still loading; phones take one name only.
const fallbackFamilies = Platform.OS === 'web' ? ', sans-serif' : '';

// Phones mean the start and the end of a line by "left" and "right"; a browser takes them at their word.
const lineEnds = Platform.OS === 'web' ? { left: 'start', center: 'center', right: 'end' } : undefined;

// The families' faces lack letters of some languages: a browser's own face stands in for them in the same weight, and
// doesn't draw the families bolder than they are.
const standIn = (weight: FontWeightToken) =>
  Platform.OS === 'web' && weight !== 'normal'
    ? ({ fontWeight: weight === 'medium' ? '500' : '700', fontSynthesis: 'none' } as TextStyle)
    : undefined;

// A browser that translates the page puts its own texts in place of React's, which then changes what nobody sees, and
// fails to take it away. Only a text that is all of its element's content is set anew.
const ownElements = (children: ReactNode) =>
  Platform.OS === 'web' && typeof children === 'object'
    ? (textContent(children) ??
      Children.map(children, (part) => (typeof part === 'object' ? part : <Text>{part}</Text>)))
    : children;

export function ThemedText({
  weight = 'normal',
  size = 'm2',
  lineHeight,
  color = 'gray1',
  underline = false,
  letterSpacing = 0,
  align = 'left',
  textAlignVertical = 'auto',
  style,
  children,
  ...textProps
}: ThemedTextProps) {
  const fontSize = primaryTheme.fontSize[size];
  const themed: TextStyle = {
    fontFamily: primaryTheme.fontWeight[weight] + fallbackFamilies,
    fontSize,
    lineHeight: lineHeight === undefined ? fontSize * 1.5 : parseFloat(String(lineHeight)),
    color: primaryTheme.color[color],
    textDecorationLine: underline ? 'underline' : 'none',
    letterSpacing,
    textAlign: (lineEnds?.[align] ?? align) as TextStyle['textAlign'],
    textAlignVertical,
  };
  return (
    <Text
      accessibilityRole={textProps.onPress ? 'button' : undefined}
      // An iPhone's letters grow on, to 3.6 times their size: bars and buttons would cover what stands between them.
      maxFontSizeMultiplier={2.65}
      {...textProps}
      style={[themed, standIn(weight), style]}
    >
      {ownElements(children)}
    </Text>
  );
}
