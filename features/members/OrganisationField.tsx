import { StyleSheet } from 'react-native';
import { openCodeReader } from '@/app/media/openCodeReader';
import { openRoute } from '@/app/navigation';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FieldLabel } from '@/ui/FieldLabel';
import { QrcodeScanIcon } from '@/ui/icons/QrcodeScanIcon';
import { FieldError } from '@/ui/members/FieldError';
import type { MemberErrors } from '@/ui/members/memberErrors';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

/** The member's school, and the way to it or to its registration. */
export function OrganisationField({ errors }: { errors: MemberErrors }) {
  const { schoolData, tempPatient: member = {} } = useSchoolDept().state;
  const label = IMLocalized('txt_orignation') + (member.isChild ? '*' : '');
  const isLeaving = member.company_name === IMLocalized('txt_unregisterTiming');
  const name = (!isLeaving && schoolData?.company_name) || member.company_name;
  const text = name || '二次元バーコードもしくはIDで組織を登録';
  const isMissing = !member.id && member.isChild && !schoolData?.company_id;

  const open = () => {
    if (member.company_id || schoolData?.company_id) openRoute('Member/SchoolDeptScreen');
    else void openCodeReader('Member/SchoolQrModal');
  };
  return (
    <FieldError error={errors.organization}>
      <FieldLabel>{label}</FieldLabel>
      <Touchable
        accessibilityLabel={`${label} ${text}`}
        disabled={isLeaving}
        onPress={open}
        style={[styles.row, name && !isLeaving && styles.known, isMissing && styles.missing]}
      >
        <ThemedText color="gray2" style={styles.text}>
          {text}
        </ThemedText>
        <QrcodeScanIcon size={16} color="gray3" />
      </Touchable>
    </FieldError>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 54,
    marginBottom: 16,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 3,
    borderColor: 'transparent',
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray5,
  },
  known: { backgroundColor: primaryTheme.color.gray6 },
  missing: { borderColor: '#e8381b' },
  text: { flex: 1, marginEnd: 8 },
});
