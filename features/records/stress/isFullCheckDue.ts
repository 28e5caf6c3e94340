import dayjs from 'dayjs';
import type { StressCheckSummary } from '@/api/rails/dailyChecks';

const FULL_CHECK = 1;

/** Whether the full check has not been taken since the first day of the sixth month before this one. */
export function isFullCheckDue(checks: readonly StressCheckSummary[], now = new Date()) {
  const since = dayjs(now).startOf('month').subtract(6, 'month');
  return !checks.some(
    ({ stress_check_type, date }) => stress_check_type === FULL_CHECK && !dayjs(date).isBefore(since),
  );
}
