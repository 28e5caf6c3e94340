import { useState } from 'react';
import type { InsuranceEntry } from '@/ui/InsuranceForm';
import { InsuranceDialog } from './InsuranceDialog';
import { registerTexts } from './useInsuranceUpdate';

interface Props {
  isModalVisible: boolean;
  /** What the form begins with. */
  insurance: InsuranceEntry;
  onCancel: () => void;
  /** Gets the whole entry. */
  onAgree: (entry: InsuranceEntry) => void;
}

/** The insurance of a member who is being edited: what is entered counts once it is registered, and stays till then. */
export function MemberInsuranceModal({ isModalVisible, insurance, onCancel, onAgree }: Props) {
  const [entry, setEntry] = useState(insurance);
  return (
    <InsuranceDialog
      visible={isModalVisible}
      entry={entry}
      texts={registerTexts.ja}
      onChange={(change) => setEntry((before) => ({ ...before, ...change }))}
      onCancel={onCancel}
      onRegister={() => onAgree(entry)}
    />
  );
}
