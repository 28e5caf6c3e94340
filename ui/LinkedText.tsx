import type { StyleProp, TextStyle } from 'react-native';
import { openPage } from '@/app/openPage';
import { ThemedText, type ThemedTextProps } from './ThemedText';

export interface LinkedPart {
  /** What to find: a text as it stands, or a global pattern */
  pattern: string | RegExp;
  style?: StyleProp<TextStyle>;
  onPress?: (match: string) => void;
}

interface Props extends Omit<ThemedTextProps, 'children'> {
  children: string;
  /** Web addresses that open on a tap, when left out */
  parts?: readonly LinkedPart[];
}

/** Japanese text follows an address without a blank; a full stop or bracket at its end belongs to the sentence. */
export const webAddress = /https?:\/\/[\w.~:/?#[\]@!$&'()*+,;=%-]*[\w/=&#%~+-]/g;

/** Underlines the web addresses of a text, which open on a tap. */
export const webLinks = (color?: string): LinkedPart[] => [
  {
    pattern: webAddress,
    style: { color, textDecorationLine: 'underline' },
    onPress: (address) => void openPage(address),
  },
];
const plainLinks = webLinks();

/** A text whose parts that match a pattern look different and can be tapped. */
export function LinkedText({ children, parts = plainLinks, ...textProps }: Props) {
  const { size, weight, color, letterSpacing, lineHeight } = textProps;
  return (
    <ThemedText {...textProps}>
      {findParts(children, parts).map(({ text, part }, index) =>
        part ? (
          <ThemedText
            key={index}
            {...{ size, weight, color, letterSpacing, lineHeight }}
            {...(part.onPress && link(() => part.onPress?.(text)))}
            style={part.style}
          >
            {text}
          </ThemedText>
        ) : (
          text
        ),
      )}
    </ThemedText>
  );
}

/** The texts of react-native-web react to a pointer alone. */
export const link = (onPress: () => void) => ({
  accessibilityRole: 'link' as const,
  onPress,
  onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress(),
});

const asPattern = ({ pattern }: LinkedPart) =>
  typeof pattern === 'string' ? new RegExp(pattern.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'g') : pattern;

/** Cuts the text at the matches; where two overlap, the earlier one holds. */
export function findParts(text: string, parts: readonly LinkedPart[]): { text: string; part?: LinkedPart }[] {
  const matches = parts
    .flatMap((part) =>
      Array.from(text.matchAll(asPattern(part)), (match) => ({ part, text: match[0], at: match.index })),
    )
    .filter((match) => match.text)
    .sort((a, b) => a.at - b.at);
  const pieces: { text: string; part?: LinkedPart }[] = [];
  let end = 0;
  for (const { part, text: found, at } of matches) {
    if (at < end) continue;
    if (at > end) pieces.push({ text: text.slice(end, at) });
    pieces.push({ text: found, part });
    end = at + found.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
