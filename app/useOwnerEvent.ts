import { usePatients } from '@/app/stores/patients';
import { recordEvent, type EventKey } from './attributionEvents';

/** Gives the function that reports a step of the account's owner. Until the patients are loaded there is no one to name. */
export function useOwnerEvent() {
  const [owner] = usePatients().state.patients;
  return (key: EventKey) => {
    if (owner) recordEvent(key, owner.id);
  };
}
