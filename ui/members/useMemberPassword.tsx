import { useState } from 'react';
import type { PatientModel } from '@/api/rails/patientModel';
import { useSharedTablet } from '@/app/useSharedTablet';
import { DialogWindow } from '@/ui/DialogWindow';
import { PatientPasswordModal } from './PatientPasswordModal';

type Member = Pick<PatientModel, 'id' | 'email'>;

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
  const isSharedTablet = useSharedTablet();
  const [asked, setAsked] = useState<{ member: Member; action?: () => void }>();

  const close = () => setAsked(undefined);
  const ask = (member: Member, action: () => void) => setAsked({ member, action });
  const guard = (member: Member | undefined, action: () => void) => {
    if (!member || !isSharedTablet) return action();
    ask(member, action);
  };
  const onSubmit = (_keepOpen: boolean, verified: boolean) => {
    setAsked(verified && staysOpen && asked?.action ? { member: asked.member } : undefined);
    if (verified) asked?.action?.();
  };

  // What is closed is gone at once: a password that is still being checked opens nothing any more.
  const dialog = asked && (
    <DialogWindow transparent animationType="slide" onRequestClose={close}>
      <PatientPasswordModal
        placeholder={placeholder}
        selectedPatientId={asked.member.id}
        selectedPatientEmail={asked.member.email}
        onSubmit={onSubmit}
      />
    </DialogWindow>
  );
  return { guard, ask, close, dialog };
}
