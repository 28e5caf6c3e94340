import type { VaccinationRecord, VaccineEntry } from '@/api/rails/vaccine';
import type { RouteParams } from '@/app/routes';
import type { SelectorState } from '@/app/stores/selectors';

interface Asked {
  vaccine: VaccineEntry;
  /** Number of the dose */
  dose: number;
  /** None for a dose without a record */
  record?: VaccinationRecord;
  lists: Pick<SelectorState, 'manufacturers' | 'remindNextVaccination'>;
  /** Doesn't choose a maker: the first one stands there. */
  isVeltoUser?: boolean;
  /** From the list of reserved doses: there the last dose of a course has no earliest date. */
  isReserved?: boolean;
}

/** What the form of a dose opens with: the dates between those of the other doses, and what is chosen already. */
export function doseForm(
  { vaccine, dose, record, lists, isVeltoUser, isReserved }: Asked,
  now: Date,
): RouteParams<'EnterInformation'> {
  const isLast = dose === vaccine.number_of_vaccination;
  const { minimumDate, maximumDate } = dateLimits(vaccine.vaccination_records, dose, now);
  const status = String(record?.vaccination_record_status);
  const remindNextVaccination = lists.remindNextVaccination.filter(({ value }) => value === status);
  const maker = String(record?.manufacturer?.manufacturer_id);
  return {
    vaccine,
    vaccination_frequency: dose,
    ...(record ? { vaccinationRecord: record } : { isAddNew: true }),
    manufacturers:
      !record && isVeltoUser
        ? lists.manufacturers.slice(0, 1)
        : lists.manufacturers.filter(({ value }) => value === maker),
    dateTime: record ? (record.vaccination_date ?? now.toISOString()) : maximumDate,
    remindNextVaccination: remindNextVaccination.length
      ? remindNextVaccination
      : lists.remindNextVaccination.filter(({ value }) => value === (isLast ? '3' : '2')),
    minimumDate: isReserved && isLast ? null : minimumDate,
    maximumDate,
  };
}

/** The latest date is that of the next dose for the first one, and of the last dose for the others; never after now. */
function dateLimits(records: readonly VaccinationRecord[], dose: number, now: Date) {
  const dated = records
    .filter(({ vaccination_date }) => vaccination_date)
    .sort((a, b) => a.vaccination_frequency - b.vaccination_frequency);
  const before = dated.filter(({ vaccination_frequency }) => vaccination_frequency < dose).at(-1);
  const after = dated
    .filter(({ vaccination_frequency }) => vaccination_frequency > dose)
    .at(dose === 1 ? 0 : -1)?.vaccination_date;
  return {
    minimumDate: before?.vaccination_date ?? null,
    maximumDate: after && new Date(after) < now ? after : now.toISOString(),
  };
}
