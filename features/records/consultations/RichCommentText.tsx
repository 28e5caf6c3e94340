import { StyleSheet, View } from 'react-native';
import { LinkedText, webLinks } from '@/ui/LinkedText';
import { parseText } from '@/ui/parseText';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

const links = webLinks(primaryTheme.color.primary);

/** A doctor's comment: passages between "**" marks stand out, web addresses open. */
export const RichCommentText = ({ children }: { children: string }) => (
  <View style={styles.box}>
    {children.split('\n').map((line, index) => (
      <ThemedText key={index} style={styles.line}>
        {parseText(line).map(({ text, bold }, place) =>
          bold ? (
            <ThemedText key={place} weight="bold" color="primary">
              {text}
            </ThemedText>
          ) : text ? (
            <LinkedText key={place} size="m2" letterSpacing={1} color="gray2" parts={links}>
              {text}
            </LinkedText>
          ) : null,
        )}
      </ThemedText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginBottom: 32,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  line: { minHeight: 12 },
});
