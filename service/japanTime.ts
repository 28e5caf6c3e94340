import { remember, type State } from './state';

/** How far the service's clock is ahead, ms: `POST /dev/state` sets it. */
export const clockIn = remember(() => ({ ahead: 0 }));
export const nowIn = (state: State) => new Date(Date.now() + clockIn(state).ahead);

/** Whether an appointment at that moment can't be had any more. */
export const hasBegun = (state: State, moment: string) => new Date(moment) <= nowIn(state);
export const begunSlot = 'この時間はすでに過ぎています。別の時間をお選びください。';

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
