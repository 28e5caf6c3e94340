import dayjs from 'dayjs';
import '@/app/helpers/dateLocale';
import type { AppointmentRecord } from '@/api/rails/onlineMedical';
import { hasBegun } from '@/app/helpers/japanTime';

/** What the screen says of an appointment; placeholders until there is one. */
export function appointmentView(appointment?: AppointmentRecord) {
  const { date, start_time, end_time, meeting_url, is_mynumber, mynumber_url } = appointment ?? {};
  /** People enter ten minutes early. */
  const entry = dayjs(`${date}T${start_time}`).subtract(10, 'minute');
  return {
    id: appointment?.id ?? 0,
    date: date ? dayjs(date).format('ll (ddd)') : '----------',
    times: appointment ? `${start_time} - ${end_time}` : '--:--',
    entry: entry.isValid() ? entry.format('HH:mm') : '--:--',
    isTimeToEnter: hasBegun(entry.format('YYYY-MM-DD'), entry.format('HH:mm')),
    meetingUrl: meeting_url || undefined,
    /** The clinic reads the national identity card, and the member has agreed to that. */
    hasMyNumber: is_mynumber === true && Boolean(mynumber_url),
    /** The clinic offers that, and the member has yet to agree. */
    offersMyNumber: is_mynumber === false && Boolean(mynumber_url),
    renewsInsurance: is_mynumber === false,
    myNumberUrl: mynumber_url || undefined,
  };
}
