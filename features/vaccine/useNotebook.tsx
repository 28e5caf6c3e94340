import { createContext, useContext, type ReactNode } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { VaccineNotebook } from '@/api/rails/vaccine';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { resultOf } from '@/app/reply';
import type { RouteTarget } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useVaccine } from '@/app/stores/vaccine';
import { useLoaded } from '@/app/useLoaded';
import { askedLanguage } from '@/i18n/language';

interface LoadedNotebook {
  notebook?: VaccineNotebook;
  /** While it is read anew after a change, the former one: whoever comes back from a dose finds their place. */
  shown?: VaccineNotebook;
  /** Why there is none */
  failure?: string;
  reload?: () => void;
}

const NotebookContext = createContext<LoadedNotebook>({});

/** The notebook of the chosen member, for all screens that it is open on. */
export const useNotebook = () => useContext(NotebookContext);

/** Asks for a member's notebook; of a list that the server leaves out there is nothing. */
export async function askNotebook(...asked: Parameters<typeof tavroRailsApi.vaccine.getVaccines>) {
  const { vaccines, next_vaccination }: Partial<VaccineNotebook> = resultOf(
    await tavroRailsApi.vaccine.getVaccines(...asked),
  );
  return {
    vaccines: (vaccines ?? []).map((vaccine) => ({
      ...vaccine,
      vaccination_records: vaccine.vaccination_records ?? [],
    })),
    next_vaccination: (next_vaccination ?? []).map((next) => ({
      ...next,
      next_vaccination_records: next.next_vaccination_records ?? [],
    })),
  };
}

/** Loads the notebook, and again whenever a dose, a booking or a check has changed. */
export function NotebookLoader({ children }: { children: ReactNode }) {
  const { token } = useAuth().state;
  const { patient_id } = useVaccine().state.bodyVaccineRequest;
  const { latest, value, ...loading } = useLoaded(
    token && patient_id ? { token, patient_id } : undefined,
    ['dose', 'booking', 'bookingCancellation', 'check'],
    async ({ token, patient_id }) => {
      const app_language_id = askedLanguage();
      return askNotebook(token, { app_language_id, patient_id });
    },
  );
  return <NotebookContext value={{ notebook: latest, shown: value, ...loading }}>{children}</NotebookContext>;
}

/** The member whose notebook is open. */
export function useNotebookMember() {
  const { patients } = usePatients().state;
  const { patient_id } = useVaccine().state.bodyVaccineRequest;
  return patients.find(({ id }) => id === patient_id);
}

/** The notebook of the same member in a flow of its own, which leaves what is being done here as it is. */
export function useNotebookApart(): RouteTarget | undefined {
  const member = useNotebookMember();
  if (!member) return undefined;
  const patient = toConsultationPatient(member);
  return { screen: 'Consultation', params: { diseaseType: 'VaccineRecord', screen: 'Vaccine', patient } };
}
