import type { AppointmentStatusEntry } from '@/api/rails/onlineMedical';
import { fullName, type PatientModel } from '@/api/rails/patientModel';

/** How far a member is on the way to online care. */
export enum AppointmentStatus {
  /** Has yet to join the municipal service */
  AGREE,
  NO_RESERVATION,
  RESERVATED,
  NEED_REGISTER_INSURANCE,
}

export interface MemberStatus {
  status: AppointmentStatus;
  /** Of the appointment, for a member who has one */
  appointmentId?: number;
  date?: string;
}

export const hasAppointment = ({ appointment }: AppointmentStatusEntry) => Boolean(appointment?.id);

export function statusOf(
  { id, super_city }: Pick<PatientModel, 'id' | 'super_city'>,
  entries: readonly AppointmentStatusEntry[],
): MemberStatus {
  if (!super_city) return { status: AppointmentStatus.AGREE };
  const entry = entries.find(({ patient_id }) => patient_id === id);
  if (!entry?.can_online_medical) return { status: AppointmentStatus.NEED_REGISTER_INSURANCE };
  const { appointment } = entry;
  if (!appointment?.id) return { status: AppointmentStatus.NO_RESERVATION };
  return { status: AppointmentStatus.RESERVATED, appointmentId: appointment.id, date: appointment.date };
}

export const PAGE_SIZE = 20;

/** The members of one page whose name holds the search text, with their places among all that match. */
export function findMembers<Member extends Pick<PatientModel, 'first_name' | 'last_name'>>(
  members: readonly Member[],
  search: string,
  page: number,
) {
  // Compared without the blank that is typed between the names, of either width; a name may have blanks of its own.
  const typed = search.trim();
  const wanted = typed.replace(/\s/, '');
  const found = members.filter(
    (member) =>
      `${member.last_name ?? ''}${member.first_name ?? ''}`.includes(wanted) ||
      fullName(member).includes(typed),
  );
  const pages = Math.ceil(found.length / PAGE_SIZE);
  // The list may have become shorter since the page was opened.
  const shown = Math.max(1, Math.min(page, pages));
  const first = (shown - 1) * PAGE_SIZE;
  const rows = found.slice(first, first + PAGE_SIZE);
  return {
    rows,
    page: shown,
    pages,
    first: rows.length && first + 1,
    last: first + rows.length,
    total: found.length,
  };
}
