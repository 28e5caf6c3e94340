import { useState } from 'react';
import type { PatientModel } from '@/api/rails/patientModel';
import { usePatients } from '@/app/stores/patients';
import { DialogWindow } from '@/ui/DialogWindow';
import { PatientPasswordModal } from './PatientPasswordModal';

interface Options {
  placeholder?: string;
  /** The dialog stays under the questions that the guarded action asks, until `close`. */
  staysOpen?: boolean;
}

/**
 * On a tablet that a company shares, `guard` lets an action wait for a member's password; elsewhere it runs at once. The
 * host draws `dialog`.
 */
export function useMemberPassword({ placeholder, staysOpen = false }: Options = {}) {
  const owner = usePatients().state.patients.at(0);
  const [member, setMember] = useState<PatientModel>();
  const [waiting, setWaiting] = useState<() => void>();
  const [isOpen, setOpen] = useState(false);

  const close = () => {
    setOpen(false);
    setWaiting(undefined);
  };
  const guard = (asked: PatientModel | undefined, action: () => void) => {
    if (!asked || !owner?.organization?.company_ipad_user) return action();
    setMember(asked);
    setWaiting(() => action);
    setOpen(true);
  };
  const onSubmit = (_keepOpen: boolean, verified: boolean) => {
    if (verified && waiting && staysOpen) setWaiting(undefined);
    else close();
    if (verified) waiting?.();
  };

  const dialog = (
    <DialogWindow transparent animationType="slide" visible={isOpen} onRequestClose={close}>
      {member && (
        <PatientPasswordModal
          placeholder={placeholder}
          selectedPatientId={member.id}
          selectedPatientEmail={member.email || owner?.email || ''}
          onSubmit={onSubmit}
        />
      )}
    </DialogWindow>
  );
  return { guard, close, dialog };
}
