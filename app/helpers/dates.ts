const pad = (value: number, length = 2) => String(value).padStart(length, '0');

/** Fills "{yyyy}", "{M}", "{MM}", "{d}", "{dd}", "{hh}", "{mm}" and "{ss}", each at its first place only. */
export function formatDateTime(date: Date, template: string): string {
  return template
    .replace('{yyyy}', pad(date.getFullYear(), 4))
    .replace('{M}', String(date.getMonth() + 1))
    .replace('{MM}', pad(date.getMonth() + 1))
    .replace('{d}', String(date.getDate()))
    .replace('{dd}', pad(date.getDate()))
    .replace('{hh}', pad(date.getHours()))
    .replace('{mm}', pad(date.getMinutes()))
    .replace('{ss}', pad(date.getSeconds()));
}

export function formatDateTimeUTC(date: Date, template: string): string {
  return template
    .replace('{yyyy}', pad(date.getUTCFullYear(), 4))
    .replace('{MM}', pad(date.getUTCMonth() + 1))
    .replace('{dd}', pad(date.getUTCDate()))
    .replace('{hh}', pad(date.getUTCHours()))
    .replace('{mm}', pad(date.getUTCMinutes()))
    .replace('{ss}', pad(date.getUTCSeconds()));
}

export const formatISODate = (date: Date) => formatDateTime(date, '{yyyy}-{MM}-{dd}');

/** Japan knows no summer time. */
export const hoursAheadInJapan = 9;

/** "YYYY-MM-DD" */
export const todayInJapan = () =>
  formatDateTimeUTC(new Date(Date.now() + hoursAheadInJapan * 60 * 60 * 1000), '{yyyy}-{MM}-{dd}');

export const formatISODateTimeUTC = (date: Date) =>
  formatDateTimeUTC(date, '{yyyy}-{MM}-{dd}T{hh}:{mm}:{ss}Z');

/** The last second of the day that lies `days` later. */
export const getDateAfter = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, 23, 59, 59);

export const getDaysCount = (from: Date, to: Date) =>
  Math.floor((to.getTime() - from.getTime()) / (24 * 60 * 60 * 1000));

export const getHumanReadableTime = (date: Date) => formatDateTime(date, '{hh}:{mm}');

export const getHumanReadableWeekday = (date: Date) => `${'日月火水木金土'[date.getDay()]}曜日`;

/** The month counts from 0; 12 is January of the next year. */
export const getYMDateTime = (year: number, month: number) => new Date(year, month);
