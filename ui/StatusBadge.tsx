import { Gradient, type GradientPreset } from './Gradient';
import { ThemedText } from './ThemedText';

/** A strip as wide as its container that calls for attention. */
export function StatusBadge({ color, children }: { color: GradientPreset; children?: string }) {
  return (
    <Gradient color={color} style={{ padding: 4, alignItems: 'center' }}>
      <ThemedText color="white" weight="bold" size="s3" align="center">
        {children}
      </ThemedText>
    </Gradient>
  );
}
