import { useLayoutEffect, useMemo, useState } from 'react';
import { restartNested, type ScreenProps } from '@/app/navigation';
import { useConsultation } from '@/app/stores/consultation';

/**
 * Starts the flow that the parameters name, and gives the store for the screens of the stack. The effects of a screen
 * that is opened at once run before the store has changed, so until then they find the new flow in this one.
 */
export function useEntry({ key, params }: ScreenProps<'Consultation'>['route']) {
  const store = useConsultation();
  const { state, dispatch } = store;
  const [entered, setEntered] = useState<object>();
  const diseaseType = (!params.ignoreReset && params.diseaseType) || 'Consultation';

  useLayoutEffect(() => {
    if (entered === params) return;
    dispatch({ type: 'UPDATE_DISEASE_TYPE', diseaseType });
    // Without one, whoever was named for a consultation that was left is forgotten.
    dispatch({ type: 'UPDATE_DESIGNATED_DOCTOR_ID', id: params.designatedDoctorId });
    // The screens of the flow before may still be open.
    if (entered && !params.screen) restartNested(key, 'PatientSelect');
    // eslint-disable-next-line react-hooks/set-state-in-effect -- changes together with the store
    setEntered(params);
  }, [entered, params, diseaseType, key, dispatch]);

  return useMemo(
    () => (entered === params ? store : { state: { ...state, diseaseType }, dispatch }),
    [entered, params, store, state, diseaseType, dispatch],
  );
}
