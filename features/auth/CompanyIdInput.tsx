import { StyleSheet, TextInput, View } from 'react-native';
import { FieldLabel } from '@/ui/FieldLabel';
import { nationalNumber, typedNumber } from '@/ui/PhoneNumberInput';
import { primaryTheme } from '@/ui/theme';

interface Props {
  /** Told the ID in the form of a Japanese phone number, the log-in name that the server knows. */
  onChangeText: (login: string) => void;
  label?: string;
}

export function CompanyIdInput({ onChangeText, label = '会社ID' }: Props) {
  return (
    <View style={styles.field}>
      <FieldLabel>{label}</FieldLabel>
      <TextInput
        style={styles.entry}
        accessibilityLabel={label}
        placeholder="8012345678"
        placeholderTextColor={primaryTheme.color.gray5}
        keyboardType="numeric"
        onChangeText={(typed) => onChangeText(`+81${nationalNumber(typedNumber(typed, '81'))}`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  entry: {
    height: 54,
    paddingVertical: 14,
    paddingHorizontal: 90,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
    color: primaryTheme.color.gray2,
    outlineColor: primaryTheme.color.primary,
    fontFamily: primaryTheme.fontWeight.normal,
    fontSize: 16,
    lineHeight: 20,
  },
});
