/** The retailer's own clock, for whoever has no store. */
const homeTimeZone = 'America/Chicago';

/** The day and the time there, as "2027-03-05" and "14:07". */
export const clockAt = (now: Date, timeZone = homeTimeZone) => {
  const [day, time] = now.toLocaleString('sv-SE', { timeZone }).split(' ');
  return { day: day!, time: time!.slice(0, 5) };
};

export const addDays = (day: string, count: number) => {
  const date = new Date(`${day}T00:00:00Z`);
  date.setUTCDate(date.getUTCDate() + count);
  return date.toISOString().slice(0, 10);
};

/** "2027-03-06T12:00:00-06:00": noon is the same day for everybody in the country. */
export const momentAt = (day: string, time = '12:00', timeZone = homeTimeZone) => {
  const offset = new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'longOffset' })
    .formatToParts(new Date(`${day}T18:00:00Z`))
    .find(({ type }) => type === 'timeZoneName')!.value;
  return `${day}T${time}:00${offset.replace('GMT', '')}`;
};

/** "Mar 07" */
export const shortDay = (day: string) =>
  new Date(`${day}T00:00:00Z`).toLocaleDateString('en-US', {
    timeZone: 'UTC',
    month: 'short',
    day: '2-digit',
  });
