import type { VaccinationRecord, VaccineEntry } from '@/api/rails/vaccine';
import { japaneseClock } from '@/app/helpers/japanTime';
import type { RouteParams } from '@/app/routes';
import type { SelectorState } from '@/app/stores/selectors';

interface Asked {
  vaccine: VaccineEntry;
  /** Number of the dose */
  dose: number;
  /** None for a dose without a record */
  record?: VaccinationRecord;
  followUps: SelectorState['remindNextVaccination'];
  /** From the list of reserved doses: there the last dose of a course has no earliest date. */
  isReserved?: boolean;
}

/** What the form of a dose opens with, in Japanese time: the dates between those of the other doses, and what is chosen already. */
export function doseForm(
  { vaccine, dose, record, followUps, isReserved }: Asked,
  now: Date,
): RouteParams<'Vaccine/EnterInformation'> {
  const isLast = dose === vaccine.number_of_vaccination;
  const { minimumDate, maximumDate } = dateLimits(vaccine.vaccination_records, dose, now);
  const status = String(record?.vaccination_record_status);
  const remindNextVaccination = followUps.filter(({ value }) => value === status);
  const maker = record?.manufacturer;
  return {
    vaccine,
    vaccination_frequency: dose,
    ...(record ? { vaccinationRecord: record } : { isAddNew: true }),
    manufacturers: maker
      ? [{ label: maker.manufacturer_name_text, value: String(maker.manufacturer_id) }]
      : [],
    dateTime: record ? record.vaccination_date && japaneseClock(record.vaccination_date) : maximumDate,
    remindNextVaccination: remindNextVaccination.length
      ? remindNextVaccination
      : followUps.filter(({ value }) => value === (isLast ? '3' : '2')),
    minimumDate: isReserved && isLast ? null : minimumDate,
    maximumDate,
  };
}

/**
 * The latest date is that of the next dose for the first one, and of the last dose for the others. Where they set none it
 * is the present moment, which goes on while the form is open.
 */
function dateLimits(records: readonly VaccinationRecord[], dose: number, now: Date) {
  const dated = records
    .filter(({ vaccination_date }) => vaccination_date)
    .sort((a, b) => a.vaccination_frequency - b.vaccination_frequency);
  const before = dated.filter(({ vaccination_frequency }) => vaccination_frequency < dose).at(-1);
  const after = dated
    .filter(({ vaccination_frequency }) => vaccination_frequency > dose)
    .at(dose === 1 ? 0 : -1)?.vaccination_date;
  return {
    minimumDate: before?.vaccination_date ? japaneseClock(before.vaccination_date) : null,
    maximumDate: after && new Date(after) < now ? japaneseClock(after) : null,
  };
}
