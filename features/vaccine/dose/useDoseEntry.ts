import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { VaccinationRecord } from '@/api/rails/vaccine';
import { ask } from '@/app/ask';
import { toFormData, type FormPart } from '@/app/formParts';
import { japaneseClock, momentOfClock } from '@/app/helpers/japanTime';
import { goBack } from '@/app/navigation';
import { useOverLatest } from '@/app/overLatest';
import { accepted, Refusal } from '@/app/reply';
import type { RouteParams } from '@/app/routes';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useVaccine } from '@/app/stores/vaccine';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { askedLanguage } from '@/i18n/language';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { askNotebook, useNotebookApart } from '../useNotebook';
import { dateProblem, evidenceParts, precedesReservation } from './entryRules';
import type { EntryTexts } from './entryTexts';

/** What the form can change of a dose */
const entered = ({ vaccination_evidence, manufacturer, ...record }: VaccinationRecord) => ({
  picture: vaccination_evidence || undefined,
  maker: manufacturer ? String(manufacturer.manufacturer_id) : undefined,
  status: String(record.vaccination_record_status),
  moment: record.vaccination_date ? momentOfClock(japaneseClock(record.vaccination_date)) : undefined,
});

/** The same as the form holds it */
const typedIn = (
  { manufacturers, remindNextVaccination, dateTime }: RouteParams<'Vaccine/EnterInformation'>,
  picture?: string,
): Partial<ReturnType<typeof entered>> => ({
  picture,
  maker: manufacturers[0]?.value,
  status: remindNextVaccination[0]?.value,
  moment: dateTime ? momentOfClock(dateTime) : undefined,
});

/** Saves and deletes the record of a dose; the screen closes once that is done. */
export function useDoseEntry(
  params: RouteParams<'Vaccine/EnterInformation'>,
  texts: EntryTexts,
  picture?: string,
) {
  const { vaccine, vaccinationRecord: record, isAddNew, vaccination_frequency } = params;
  const { patient_id } = useVaccine().state.bodyVaccineRequest;
  const { token } = useAuth().state;
  const [isBusy, run, isUnknown] = useBusy(useNotebookApart());
  const [message, setMessage] = useState('');
  const typed = typedIn(params, picture);
  const [began] = useState(typed);
  const overLatest = useOverLatest<typeof typed>();

  const leave = (isDone: boolean) => isDone && goBack();

  const askAboutReservation = () => {
    const answers = [
      { text: texts.returnInoculation },
      { text: texts.registerWithoutCancel, value: false },
      { text: texts.cancelRegister, value: true },
    ];
    return ask(
      texts.confirmInoculationTitle,
      texts.confirmInoculationMessage,
      device.os === 'android' ? answers : answers.reverse(),
    );
  };

  /** Other phones may have added to it; a dose that was deleted there has nothing to keep. */
  const latestOf = async ({ vaccination_record_id }: VaccinationRecord, app_language_id: string) =>
    (await askNotebook(token, { app_language_id, patient_id })).vaccines
      .flatMap(({ vaccination_records }) => vaccination_records)
      .find((one) => one.vaccination_record_id === vaccination_record_id);

  const save = (date: string) =>
    run(async () => {
      const moment = momentOfClock(date);
      const app_language_id = askedLanguage();
      const latest = record && (await latestOf(record, app_language_id));
      const cancelsReservation = precedesReservation(moment, latest) ? await askAboutReservation() : false;
      if (cancelsReservation === undefined) return false;
      const problem = dateProblem(date, params, new Date(japaneseClock()));
      setMessage(problem ? texts[problem] : '');
      if (problem) return false;

      const merged = overLatest(began, typed, latest ? entered(latest) : {});
      // A dose without a date has no entries to merge with. `overLatest` is called all the same: it remembers the save.
      const dose = latest?.vaccination_date ? merged : typed;
      const parts: FormPart[] = [
        ...evidenceParts(dose.picture, latest?.vaccination_evidence),
        ['app_language_id', app_language_id],
        ['vaccine_id', vaccine.vaccine_id],
        ['patient_id', patient_id],
        ['serial_number', ''],
        ['manufacturer_id', dose.maker],
        ['vaccination_frequency', vaccination_frequency],
        ['vaccination_record_status', dose.status],
        ['vaccination_date', dose.moment ?? moment],
        ['cancel_vaccination_reservation', String(cancelsReservation)],
      ];
      if (!isAddNew) parts.push(['vaccination_record_id', record?.vaccination_record_id]);
      const form = await toFormData(parts);
      const { postInoculation, putInoculation } = tavroRailsApi.vaccine;
      try {
        accepted(await (isAddNew ? postInoculation(token, form) : putInoculation(token, form)));
      } catch (error) {
        // It stays on the form once the user has read it.
        if (error instanceof Refusal) setMessage(failureText(error));
        throw error;
      }
      return true;
    }, leave);

  const remove = (recordId: number) =>
    run(async () => {
      const isConfirmed = await ask(texts.deleteInoculationTitle, texts.deleteInoculationMessage, [
        { text: texts.deleteCancel, style: 'cancel' },
        { text: texts.deleteConfirm, style: 'destructive', value: true },
      ]);
      if (!isConfirmed) return false;
      accepted(await tavroRailsApi.vaccine.deleteInoculationRecord(token, recordId));
      showAlert(IMLocalized('txt_app_name'), texts.deleteCompleteMessage, [{ text: texts.okButton }]);
      return true;
    }, leave);

  return { isBusy, isUnknown, message, save, remove };
}
