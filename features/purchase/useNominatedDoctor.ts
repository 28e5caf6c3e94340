import { useEffect, useEffectEvent, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { DoctorRecord } from '@/api/rails/doctors';
import { load } from '@/app/load';
import { resultOf } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';

interface Outcome {
  onLoad: () => void;
  /** Gets what to tell the user. */
  onFail: (text: string) => void;
}

/** The doctor with this id; nobody while the record is on its way. */
export function useNominatedDoctor(id: number | undefined, outcome: Outcome) {
  const { token } = useAuth().state;
  const [loaded, setLoaded] = useState<{ id: number; doctor: DoctorRecord }>();
  const onLoad = useEffectEvent(outcome.onLoad);
  const onFail = useEffectEvent(outcome.onFail);

  useEffect(() => {
    if (!id || !token) return;
    return load(async (whileWanted) => {
      try {
        const doctor = resultOf(await whileWanted(tavroRailsApi.doctor.doctorGetDoctor(token, id)));
        setLoaded({ id, doctor });
        onLoad();
      } catch (error) {
        onFail(failureText(error));
      }
    });
  }, [id, token]);
  return loaded?.id === id ? loaded?.doctor : undefined;
}
