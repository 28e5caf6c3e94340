import { StyleSheet } from 'react-native';
import { Gradient, type GradientPreset } from '@/ui/Gradient';
import type { ColorToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  backgroundColor: GradientPreset;
  color: ColorToken;
  children: string;
}

/** The look of a small button at the end of a card; what it stands in takes the tap. */
export const GradientPill = ({ backgroundColor, color, children }: Props) => (
  <Gradient color={backgroundColor} style={styles.pill}>
    <ThemedText color={color} weight="bold">
      {children}
    </ThemedText>
  </Gradient>
);

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-end', paddingVertical: 6, paddingHorizontal: 16, borderRadius: 18 },
});
