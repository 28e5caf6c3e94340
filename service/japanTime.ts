const format = new Intl.DateTimeFormat('ja-JP', {
  timeZone: 'Asia/Tokyo',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
});

/** The real servers send some moments ready to be shown, in Japanese time. */
export function inJapan(moment: Date) {
  const dateTime = format.format(moment);
  return { dateTime, date: dateTime.slice(0, 10), time: dateTime.slice(11) };
}
