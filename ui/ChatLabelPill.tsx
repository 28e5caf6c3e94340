import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gradient, type GradientPreset } from './Gradient';

interface Props {
  backgroundColor: GradientPreset;
  children: ReactNode;
}

/** Holds a `ChatPatientLabel` at the head of a check. */
export function ChatLabelPill({ backgroundColor, children }: Props) {
  return (
    <Gradient color={backgroundColor} style={styles.pill}>
      {children}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    paddingVertical: 4,
    paddingStart: 4,
    paddingEnd: 36,
    borderRadius: 22,
  },
});
