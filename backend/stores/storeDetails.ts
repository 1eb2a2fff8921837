import type { Store } from '../world/types';

const days = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const;

/** "21:00" as "9:00 pm". */
const clockText = (time: string) => {
  const [hour, minutes] = time.split(':');
  return `${Number(hour) % 12 || 12}:${minutes} ${Number(hour) % 24 < 12 ? 'am' : 'pm'}`;
};

const localTime = (now: Date, timeZone: string) => {
  const format = new Intl.DateTimeFormat('en-US', {
    timeZone,
    weekday: 'long',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  });
  const parts = Object.fromEntries(format.formatToParts(now).map(({ type, value }) => [type, value]));
  return {
    day: days.findIndex((day) => day === parts.weekday),
    time: `${parts.hour}:${parts.minute}`,
  };
};

/** Whether a store is open, and the line that says so. */
const openingState = ({ hours, timeZone }: Store, now: Date) => {
  const { day, time } = localTime(now, timeZone);
  const today = hours[day];
  if (today && time >= today.open && time < today.close)
    return {
      openedNow: true,
      messageToDisplay: today.close === '24:00' ? 'Open 24 hours' : `Open until ${clockText(today.close)}`,
    };
  if (today && time < today.open)
    return { openedNow: false, messageToDisplay: `Closed. Opens at ${clockText(today.open)}` };
  const ahead = [1, 2, 3, 4, 5, 6, 7].find((count) => hours[(day + count) % 7])!;
  const next = (day + ahead) % 7;
  const when = ahead === 1 ? 'tomorrow' : `on ${days[next]}`;
  return {
    openedNow: false,
    messageToDisplay: `Closed. Opens ${when} at ${clockText(hours[next]!.open)}`,
  };
};

/** A store as the retailer's back ends describe it. */
export const storeDetails = (store: Store, now: Date) => {
  const { timeZone: _, hours, ...address } = store;
  return {
    ...address,
    active: true,
    open24Hours: hours.every((today) => today?.open === '00:00' && today.close === '24:00'),
    ...openingState(store, now),
    storeFullHours: Object.fromEntries(
      days.map((day, index) => {
        const today = hours[index];
        return [
          day,
          { open: today ? clockText(today.open) : '', close: today ? clockText(today.close) : '' },
        ];
      }),
    ),
  };
};
