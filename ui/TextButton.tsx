import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

/** A button that is only its text, as on the picker cards. */
export function TextButton({ children, style, ...touchableProps }: TouchableOpacityProps) {
  return (
    <Touchable {...touchableProps} style={[styles.area, style]}>
      <ThemedText color="primary">{children}</ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 44, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 10 },
});
