import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PatientModel } from '@/api/rails/patientModel';
import { IMLocalized } from '@/i18n/IMLocalized';
import { device } from '@/platform/device';
import { FieldLabel } from './FieldLabel';
import { FormErrorText } from './FormErrorText';
import { ImagePreviewModal } from './ImagePreviewModal';
import { InsuranceNumberField } from './InsuranceNumberField';
import { PhotoTile } from './PhotoTile';
import { useKeyboardShown } from './useKeyboardHeight';
import { usePhotoSheet } from './usePhotoSheet';

export type InsuranceEntry = Pick<
  PatientModel,
  'insurance_number' | 'hicr_pic' | 'subsidy_receipt_1' | 'subsidy_receipt_2'
>;
type PhotoField = Exclude<keyof InsuranceEntry, 'insurance_number'>;

interface Props {
  entry: InsuranceEntry;
  /** Gets the fields that changed; an undefined one has been emptied. */
  onChange: (change: InsuranceEntry) => void;
  /** What is wrong with the photo of the card */
  cardError?: string;
}

/** A member's insurance as online care asks for it: the insurer's number, the card and two certificates. */
export function InsuranceForm({ entry, onChange, cardError }: Props) {
  const { choosePhoto, photoSheet } = usePhotoSheet((field: PhotoField, uri) => onChange({ [field]: uri }));
  const [preview, setPreview] = useState<string>();
  const hidesCertificates = useKeyboardShown() && device.os === 'android';

  const tile = (field: PhotoField, label: string) => (
    <PhotoTile
      label={label}
      picture={entry[field]}
      onAdd={() => choosePhoto(field)}
      onOpen={setPreview}
      onRemove={() => onChange({ [field]: undefined })}
      style={field === 'hicr_pic' ? styles.card : styles.certificate}
    />
  );
  const cardLabel = IMLocalized('txt_pcr_health_insurance_register');
  const certificateLabel = IMLocalized('txt_public_subsidy_recepit');
  return (
    <View>
      <InsuranceNumberField
        value={entry.insurance_number}
        onChange={(insurance_number) => onChange({ insurance_number })}
      />
      <FieldLabel showRedRequirement>{cardLabel}</FieldLabel>
      {tile('hicr_pic', cardLabel)}
      {cardError && <FormErrorText>{cardError}</FormErrorText>}
      {!hidesCertificates && (
        <>
          <FieldLabel numberOfLines={1}>{certificateLabel}</FieldLabel>
          <View style={styles.row}>
            {tile('subsidy_receipt_1', `${certificateLabel} 1`)}
            {tile('subsidy_receipt_2', `${certificateLabel} 2`)}
          </View>
        </>
      )}
      {photoSheet}
      <ImagePreviewModal uri={preview} onClose={() => setPreview(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', height: 172, marginBottom: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  certificate: { width: '49%', height: 96 },
});
