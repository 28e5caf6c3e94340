import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { FieldLabel } from '@/ui/FieldLabel';
import { InsuranceNumberField } from '@/ui/InsuranceNumberField';
import { FieldError } from '@/ui/members/FieldError';
import type { MemberErrors } from '@/ui/members/memberErrors';
import { useEditedMember } from '@/ui/members/useEditedMember';
import { PhotoTile } from '@/ui/PhotoTile';
import { ThemedText } from '@/ui/ThemedText';

export type PhotoField = 'profile_pic' | 'hicr_pic' | 'id_card' | 'subsidy_receipt_1' | 'subsidy_receipt_2';

interface Props {
  errors: MemberErrors;
  /** The insurance card and its number must be given. */
  isRequired: boolean;
  choosePhoto: (field: PhotoField) => void;
}

/** The member's insurance and what proves it. */
export function DocumentFields({ errors, isRequired, choosePhoto }: Props) {
  const { member, change } = useEditedMember();

  const tile = (field: PhotoField, label: TextKey) => (
    <PhotoTile
      label={IMLocalized(label)}
      picture={member[field]}
      onAdd={() => choosePhoto(field)}
      onOpen={(uri) => openRoute('ImageDetailScreen', { uri })}
      onRemove={() => change({ [field]: undefined })}
      style={styles.tile}
    />
  );
  return (
    <>
      <FieldError error={errors.insuranceNumber}>
        <InsuranceNumberField
          value={member.insurance_number}
          onChange={(insurance_number) => change({ insurance_number })}
          isRequired={isRequired}
        />
      </FieldError>
      <FieldError error={errors.insuranceImage}>
        <View style={styles.row}>
          <View style={styles.half}>
            <FieldLabel showRedRequirement={isRequired}>
              {IMLocalized('txt_pcr_health_insurance_register')}
            </FieldLabel>
            {tile('hicr_pic', 'txt_pcr_health_insurance_register')}
          </View>
          <View style={styles.half}>
            <FieldLabel>{IMLocalized('txt_id_card_registration')}</FieldLabel>
            {tile('id_card', 'txt_id_card_registration')}
          </View>
        </View>
      </FieldError>
      <ThemedText size="s3" color="gray3" style={styles.note}>
        {IMLocalized('txt_card_registration_des')}
      </ThemedText>
      <FieldLabel>{IMLocalized('txt_public_subsidy_recepit')}</FieldLabel>
      <View style={styles.row}>
        <View style={styles.half}>{tile('subsidy_receipt_1', 'txt_public_subsidy_recepit')}</View>
        <View style={styles.half}>{tile('subsidy_receipt_2', 'txt_public_subsidy_recepit')}</View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // Labels of two lines leave the tiles side by side.
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginBottom: 16 },
  half: { width: '47%' },
  tile: { width: '100%', height: 96 },
  note: { marginBottom: 16 },
});
