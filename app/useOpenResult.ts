import { replaceRoute } from './navigation';
import type { NestedTarget } from './routes';
import { useIsOpen } from './useIsOpen';

/**
 * Gives a way to open the record of a check that has been sent, in place of the whole flow: there is no way back into
 * it. Whoever left meanwhile finds the result in the records; it tells whether it was opened.
 */
export function useOpenResult() {
  const isOpen = useIsOpen();
  return (target: NestedTarget<'MedicalRecord'>): boolean => {
    if (!isOpen()) return false;
    replaceRoute('MedicalRecord', target);
    return true;
  };
}
