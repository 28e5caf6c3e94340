import { useState } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { InsuranceForm, type InsuranceEntry } from '@/ui/InsuranceForm';
import { DialogCard } from '../DialogCard';

interface Props {
  visible: boolean;
  entry: InsuranceEntry;
  texts: { cancel: string; next: string };
  /** Gets the fields that changed. */
  onChange: (change: InsuranceEntry) => void;
  onCancel: () => void;
  /** The system's back key; "cancel" when left out */
  onClose?: () => void;
  onRegister: () => void;
}

/** Asks for a member's insurance. Without a photo of the card there is nothing to register. */
export function InsuranceDialog({
  visible,
  entry,
  texts,
  onChange,
  onCancel,
  onClose = onCancel,
  onRegister,
}: Props) {
  const [isCardMissing, setCardMissing] = useState(false);

  const register = () => {
    setCardMissing(!entry.hicr_pic);
    if (entry.hicr_pic) return onRegister();
    showAlert(IMLocalized('txt_input_error_title'), `・${IMLocalized('txt_enterInsuranceImage')}`, [
      { text: IMLocalized('txt_close'), style: 'cancel' },
    ]);
  };
  return (
    <DialogCard
      visible={visible}
      label={IMLocalized('txt_pcr_health_insurance_register')}
      texts={texts}
      onCancel={onCancel}
      onClose={onClose}
      onNext={register}
    >
      <InsuranceForm
        entry={entry}
        onChange={onChange}
        cardError={isCardMissing && !entry.hicr_pic ? IMLocalized('txt_enterInsuranceImage') : undefined}
      />
    </DialogCard>
  );
}
