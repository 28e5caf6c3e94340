import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { RotateIcon } from '@/ui/icons/RotateIcon';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

/** Lets a paused code reader read again. */
export function RefreshButton({ onPress }: { onPress: () => void }) {
  const label = IMLocalized('txt_readQR');
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.button}>
      <RotateIcon size={20} color="gradient" />
      <View style={styles.label}>
        <ThemedText color="primary" size="m2">
          {label}
        </ThemedText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 12,
    borderRadius: 18,
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  label: { paddingVertical: 4, paddingHorizontal: 16 },
});
