export const DAY_MS = 86_400_000;

/** The retailer's time zone, if there is no store. */
const homeTimeZone = 'America/Chicago';

/** The local day and time, as "2027-03-05" and "14:07". */
export const toLocalTime = (now: Date, timeZone = homeTimeZone) => {
  const [day, time] = now.toLocaleString('sv-SE', { timeZone }).split(' ');
  return { day: day!, time: time!.slice(0, 5) };
};

/** Writes a date as "03/05/2027". */
export const formatDate = (date: Date) => {
  const [year, month, dayOfMonth] = toLocalTime(date).day.split('-');
  return `${month}/${dayOfMonth}/${year}`;
};

/** Writes a date and time as "03/05/2027 14:07:00". */
export const formatDateTime = (date: Date) => `${formatDate(date)} ${toLocalTime(date).time}:00`;

/** Writes a date as "20270305", the form of the app's date filters. */
export const toCompactDay = (date: Date) => toLocalTime(date).day.replaceAll('-', '');

export const addDays = (day: string, count: number) => {
  const date = new Date(`${day}T00:00:00Z`);
  date.setUTCDate(date.getUTCDate() + count);
  return date.toISOString().slice(0, 10);
};

/** Writes a day and time as "2027-03-06T12:00:00-06:00". Noon is on the same day in all US time zones. */
export const toTimestamp = (day: string, time = '12:00', timeZone = homeTimeZone) => {
  const offset = new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'longOffset' })
    .formatToParts(new Date(`${day}T18:00:00Z`))
    .find(({ type }) => type === 'timeZoneName')!.value;
  return `${day}T${time}:00${offset.replace('GMT', '')}`;
};

/** Writes a day as "Mar 07". */
export const shortDay = (day: string) =>
  new Date(`${day}T00:00:00Z`).toLocaleDateString('en-US', {
    timeZone: 'UTC',
    month: 'short',
    day: '2-digit',
  });
