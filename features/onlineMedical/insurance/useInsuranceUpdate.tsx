import { useState } from 'react';
import { updateParts } from '@/app/patientForm';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { usePatients } from '@/app/stores/patients';
import { useSelectors } from '@/app/stores/selectors';
import { useBusy } from '@/app/useBusy';
import { useLatestMember } from '@/app/useLatestMember';
import { useSavePatient } from '@/app/useSavePatient';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import type { InsuranceEntry } from '@/ui/InsuranceForm';
import { InsuranceDialog } from './InsuranceDialog';

const japanese = { cancel: 'キャンセル', next: '登録' };

/** Of the dialogs of online care */
export const registerTexts: ScreenTexts<typeof japanese> = {
  ja: japanese,
  en: { cancel: 'Cancel', next: 'Register' },
  vi: { cancel: 'Hủy', next: 'Đăng ký' },
  hi: japanese,
  pt: japanese,
  zh: japanese,
  ar: japanese,
};

/** Brings the insurance of online care's member up to date. The screen draws `insuranceModal`. */
export function useInsuranceUpdate(onSaved?: () => void) {
  const texts = useScreenTexts(registerTexts, 'lookup');
  const { patient } = useOnlineMedical().state;
  const { patients } = usePatients().state;
  const { relationships, profession } = useSelectors().state;
  const savePatient = useSavePatient();
  const latestMember = useLatestMember();
  const [isBusy, run, isUnknown] = useBusy();
  const [isOpen, setOpen] = useState(false);
  /** What was changed and not saved yet; it outlasts a refusal. */
  const [changes, setChanges] = useState<InsuranceEntry>({});
  const member = patients.find(({ id }) => id === patient?.id);
  const fields = Object.keys(changes) as (keyof InsuranceEntry)[];
  // After a save without an answer the former entry is a change, too.
  const isChanged = fields.some(
    (name) => isUnknown || String(changes[name] ?? '') !== String(member?.[name] ?? ''),
  );
  useUnsavedQuestion(isChanged, isBusy);

  const save = () =>
    run(
      async () => {
        if (!member) return false;
        const latest = await latestMember(member, { ...member, ...changes });
        const household = { owner: latest.owner, relationships, profession };
        await savePatient(updateParts({ tempPatient: latest.member }, household), latest.member);
        setChanges({});
        return true;
      },
      (isSaved) => isSaved && onSaved?.(),
    );
  return {
    member,
    isBusy,
    isInsuranceOpen: isOpen,
    openInsurance: () => setOpen(true),
    insuranceModal: (
      <InsuranceDialog
        visible={isOpen}
        entry={{ ...member, ...changes }}
        texts={texts}
        onChange={(change) => setChanges((before) => ({ ...before, ...change }))}
        onClose={() => setOpen(false)}
        onCancel={() => {
          setChanges({});
          setOpen(false);
        }}
        onRegister={() => {
          setOpen(false);
          void save();
        }}
      />
    ),
  };
}
