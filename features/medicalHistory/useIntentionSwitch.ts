import { useRef, useState } from 'react';
import { intentionParts } from '@/app/patientForm';
import { useSchoolDeptDispatch } from '@/app/stores/schoolDept';
import { useBusy } from '@/app/useBusy';
import { useSavePatient } from '@/app/useSavePatient';

/** The position of the switch, sent at once: one request at a time, and the last position wins. */
export function useIntentionSwitch(memberId: number, isSaved: boolean) {
  const savePatient = useSavePatient();
  const dispatch = useSchoolDeptDispatch();
  const [, run] = useBusy();
  const [sending, setSending] = useState<boolean>();
  const latest = useRef(isSaved);

  const change = (isOn: boolean) => {
    latest.current = isOn;
    setSending(isOn);
    void run(async () => {
      try {
        let sent: boolean;
        do {
          sent = latest.current;
          await savePatient(intentionParts(sent), { id: memberId });
          dispatch({ type: 'CHANGE_TEMP_PATIENT', change: { is_intention: sent } });
        } while (sent !== latest.current);
      } finally {
        setSending(undefined);
      }
    });
  };
  return [sending ?? isSaved, change] as const;
}
