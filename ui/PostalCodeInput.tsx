import { StyleSheet, TextInput, View } from 'react-native';
import { digitsOf } from '@/app/helpers/typed';
import { IMLocalized } from '@/i18n/IMLocalized';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';
import { useDigitsEntry } from './useDigitsEntry';

interface Props {
  value: string;
  onChangeText: (postalCode: string) => void;
  /** The user wants the address of the code. */
  onLookUp: () => void;
  editable?: boolean;
}

/** A Japanese postal code, with the button that looks its address up. */
export function PostalCodeInput({ value, onChangeText, onLookUp, editable = true }: Props) {
  const entry = useDigitsEntry(value, (typed) => onChangeText(digitsOf(typed)), 7);
  return (
    <View style={styles.band}>
      <TextInput
        accessibilityLabel={IMLocalized('txt_pcr_post_code_register')}
        keyboardType="numeric"
        editable={editable}
        {...entry}
        style={[styles.code, !editable && styles.faded]}
      />
      <Touchable onPress={onLookUp} style={[styles.lookUp, !editable && styles.faded]}>
        <ThemedText size="s3" weight="bold" color="white" align="center">
          {IMLocalized('txt_pcr_post_code_desc_register')}
        </ThemedText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginBottom: 16,
    padding: 4,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  code: {
    flex: 1,
    minWidth: 0,
    padding: 12,
    fontSize: primaryTheme.fontSize.m2,
    fontFamily: primaryTheme.fontWeight.normal,
    color: primaryTheme.color.gray2,
    borderRadius: primaryTheme.cornerRadius.s,
    outlineColor: primaryTheme.color.primary,
  },
  lookUp: {
    maxWidth: '60%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.primary,
  },
  faded: { opacity: 0.5 },
});
