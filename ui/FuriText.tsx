import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isHiragana } from '@/app/readings/characters';
import { useReadings } from '@/app/readings/useReadings';
import { device } from '@/platform/device';
import { primaryTheme, type FontSizeToken } from './theme';
import { ThemedText, type ThemedTextProps } from './ThemedText';

interface FuriTextProps extends Pick<
  ThemedTextProps,
  | 'size'
  | 'weight'
  | 'color'
  | 'underline'
  | 'letterSpacing'
  | 'align'
  | 'textAlignVertical'
  | 'allowFontScaling'
  | 'lineHeight'
  | 'numberOfLines'
> {
  text?: string;
  /** Drawn when `text` is absent. */
  children?: ReactNode;
  /** Readings are wanted; they show only to people who use the app in Japanese. */
  showFuri?: boolean;
  /** Readings may be fetched for the text. */
  autoTrans?: boolean;
  /** The text with its readings inline, 漢字[かんじ], where they are known. */
  furiText?: string;
  furiSize?: FontSizeToken;
  /** Of the whole: its pieces follow one another like the words of any text. */
  style?: StyleProp<ViewStyle>;
}

/** A text with small hiragana readings above its kanji, and a plain text until they are known. */
export function FuriText({
  text,
  children,
  showFuri = true,
  autoTrans = true,
  furiText = '',
  furiSize,
  style,
  ...textProps
}: FuriTextProps) {
  const content = text ?? children;
  const written = typeof content === 'string' ? content : '';
  const tokens = useReadings(written, furiText, showFuri && autoTrans);
  const { align = 'left' } = textProps;

  if (!tokens.length) {
    return (
      <View style={[style, styles.row, { justifyContent: alignment[align] }]}>
        <View style={[styles.column, styles.plain]}>
          <ThemedText {...textProps}>{content}</ThemedText>
        </View>
      </View>
    );
  }
  return (
    <View
      style={[style, styles.row, { direction: 'ltr', justifyContent: japaneseAlignment[align] }]}
      // Android's screen reader would stop here once more within a button or a heading. And a view that draws nothing is
      // left out there, with its name.
      accessible={Platform.OS !== 'android'}
      collapsable={false}
      accessibilityRole={accessibleAsOne}
      accessibilityLabel={written}
    >
      {tokens.map(({ surface, furi }, index) =>
        surface === '\n' ? (
          <View key={index} style={styles.lineBreak} />
        ) : (
          <FuriWord
            key={index}
            value={surface}
            reading={furi && isHiragana(furi) ? furi : ''}
            furiSize={furiSize}
            {...textProps}
          />
        ),
      )}
    </View>
  );
}

interface FuriWordProps extends Omit<FuriTextProps, 'text' | 'children' | 'style'> {
  value: string;
  reading: string;
}

function FuriWord({ value, reading, furiSize, ...textProps }: FuriWordProps) {
  if (!reading) {
    return (
      <View style={[styles.column, styles.plain]} aria-hidden>
        <ThemedText {...textProps}>{value}</ThemedText>
      </View>
    );
  }
  const { align, numberOfLines, lineHeight, size = 'm2', weight, ...shared } = textProps;
  const readingSize = furiSize
    ? primaryTheme.fontSize[furiSize]
    : Math.max(6, 0.45 * primaryTheme.fontSize[size]);
  return (
    <View style={styles.column} aria-hidden>
      <ThemedText
        {...shared}
        align="center"
        weight={weight === 'bold' ? 'medium' : weight}
        lineHeight={1.35 * readingSize}
        style={{ fontSize: readingSize }}
      >
        {reading}
      </ThemedText>
      <View style={[styles.characters, value.length > 1 ? styles.spreadCharacters : styles.oneCharacter]}>
        {Array.from(value, (character, index) => (
          <ThemedText key={index} {...shared} size={size} weight={weight} lineHeight={lineHeight}>
            {character}
          </ThemedText>
        ))}
      </View>
    </View>
  );
}

// A browser knows no role for a mere text, and reads a label only where there is a role.
const accessibleAsOne = Platform.OS === 'web' ? 'image' : 'text';

const alignment = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;
/** Japanese runs from left to right where all else runs from right to left, too; there it begins at the right edge. */
const japaneseAlignment = device.isRTL
  ? ({ left: 'flex-end', center: 'center', right: 'flex-start' } as const)
  : alignment;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { maxWidth: '100%' },
  plain: { justifyContent: 'flex-end' },
  lineBreak: { width: '100%', height: 1 },
  characters: { flexDirection: 'row' },
  spreadCharacters: { justifyContent: 'space-between' },
  oneCharacter: { justifyContent: 'center' },
});
