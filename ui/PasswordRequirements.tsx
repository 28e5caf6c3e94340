import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { SizeBox } from './SizeBox';
import type { ColorToken } from './theme';
import { ThemedText } from './ThemedText';

/** The rules that a typed password meets; symbols are advice only. */
export interface PasswordChecks {
  moreThan10Char: boolean;
  includeNumbers: boolean;
  includeUppercase: boolean;
  includeLowercase: boolean;
  includeSymbols: boolean;
}

export function PasswordRequirements(checks: PasswordChecks) {
  return (
    <View style={styles.block}>
      <ThemedText size="m1" weight="bold">
        {IMLocalized('txt_password_requirements')}
      </ThemedText>
      <SizeBox height={4} />
      <Requirement isMet={checks.moreThan10Char} text={IMLocalized('txt_moreThan10Char')} />
      <Requirement isMet={checks.includeNumbers} text={IMLocalized('txt_includeNumbers')} />
      <Requirement isMet={checks.includeUppercase} text={IMLocalized('txt_includeUppercase')} />
      <Requirement isMet={checks.includeLowercase} text={IMLocalized('txt_includeLowercase')} />
      <Requirement
        isMet={checks.includeSymbols}
        text={IMLocalized('txt_includeSymbols')}
        tint="#2AC769"
        color="gray10"
      />
    </View>
  );
}

interface RequirementProps {
  isMet: boolean;
  text: string;
  tint?: string;
  color?: ColorToken;
}

function Requirement({ isMet, text, tint = '#2F8CAE', color }: RequirementProps) {
  return (
    <View
      accessible
      accessibilityRole="checkbox"
      accessibilityLabel={text}
      accessibilityState={{ checked: isMet, disabled: true }}
      aria-checked={isMet}
      style={styles.row}
    >
      <View style={[styles.box, isMet && { borderColor: tint }]}>
        {isMet && <CheckIcon size={14} color={tint} />}
      </View>
      <ThemedText size="m1" color={color}>
        {text}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginStart: 8, marginTop: -10, marginBottom: 18 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 1 },
  box: {
    width: 16,
    height: 16,
    marginEnd: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#bdbdbd',
    backgroundColor: '#fff',
  },
});
