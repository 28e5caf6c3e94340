import { useState } from 'react';
import { digitsOf } from '@/app/helpers/typed';
import { IMLocalized } from '@/i18n/IMLocalized';
import { InsuranceNumberHelpModal } from './InsuranceNumberHelpModal';
import { TextInputField } from './TextInputField';
import { useDigitsEntry } from './useDigitsEntry';

interface Props {
  /** As text: a number may begin with 0. */
  value?: string | number | null;
  /** Told nothing once the field is emptied. */
  onChange: (value?: string) => void;
  isRequired?: boolean;
}

/** The number of the insurance card, and where it stands on the card. */
export function InsuranceNumberField({ value, onChange, isRequired }: Props) {
  const [hasHelp, setHelp] = useState(false);
  const entry = useDigitsEntry(String(value ?? ''), (typed) => onChange(digitsOf(typed) || undefined));
  return (
    <>
      <TextInputField
        label={IMLocalized('txt_insurance_card_number')}
        showRedRequirement={isRequired}
        trailingIcon="information"
        onTrailingIconPress={() => setHelp(true)}
        keyboardType="numeric"
        {...entry}
      />
      {hasHelp && <InsuranceNumberHelpModal onClose={() => setHelp(false)} />}
    </>
  );
}
