/*
 * Checks the opening status, the next open day and the weekly table of a store. The base is a
 * store open from 7:00 am to 9:00 pm all week, and a case overrides the days or flags that it is
 * about. Where the result depends on the current time, the clock is set before the functions are
 * called, because they read it themselves.
 */
import {
  findNextOpenDay,
  formatHours,
  formatOpenHours,
  getOpenStatus,
  parseStoreOpeningHours,
} from './openingHours';
import type { StoreDayHours, StoreRecord } from './storeRecords';

const usual: StoreDayHours = { open: '7:00 am', close: '9:00 pm' };
const closed: StoreDayHours = { open: '', close: '' };
const allWeek = (day: StoreDayHours) => ({
  hoursSun: day,
  hoursMon: day,
  hoursTue: day,
  hoursWed: day,
  hoursThu: day,
  hoursFri: day,
  hoursSat: day,
});
const createStore = (hours: Partial<StoreRecord>) =>
  ({ status: true, twentyFourHrStore: false, ...allWeek(usual), ...hours }) as StoreRecord;

/** 17 June 2026 is a Wednesday. */
const goTo = (time: string, day = 17) => jest.setSystemTime(new Date(`2026-06-${day}T${time}:00`));

const midnight = { open: '7:00 am', close: '12:00 am' };
const late = { open: '7:00 am', close: '2:00 am' };
/**
 * Equal opening and closing times normally mean a closed day. The open24Hours flag is what makes
 * this one count as open.
 */
const locatorAllDay = { open: '12:00 am', close: '12:00 am', open24Hours: true };

// Both ends of the hours count as open: 9:00 pm is minute 1260, so 21:00 is still open and 21:01,
// minute 1261, is not. With a close at 2:00 am, 01:30 falls under Tuesday's hours and is compared
// as 90 + 1440 = 1530 with 120 + 1440 = 1560. At 02:01, minute 121 is past 120, so Wednesday's own
// hours apply.
test.each<[string, Partial<StoreRecord>, string, string]>([
  ['20:15', {}, 'OPEN', 'until 9:00 pm'],
  ['21:00', {}, 'OPEN', 'until 9:00 pm'],
  ['21:01', {}, 'Closed', 'opens at 7:00 am tomorrow'],
  ['06:30', {}, 'Closed', 'opens at 7:00 am'],
  [
    '22:00',
    { hoursThu: closed, hoursFri: { open: '8:00 AM', close: '9:00 PM' } },
    'Closed',
    'opens at 8:00 am on Friday',
  ],
  ['22:00', { ...allWeek(closed), hoursWed: usual }, 'Closed', 'opens at 7:00 am on Wednesday'],
  ['22:00', { hoursThu: locatorAllDay }, 'Closed', 'opens at midnight'],
  ['23:30', { hoursWed: midnight }, 'OPEN', 'until midnight'],
  ['23:30', { hoursWed: { open: '7:00 am', close: '00:00 am' } }, 'OPEN', 'until midnight'],
  // Hours past midnight belong to the day before, even if the store is closed on the next day.
  ['23:30', allWeek(late), 'OPEN', 'until 2:00 am'],
  ['01:30', { ...allWeek(late), hoursWed: closed }, 'OPEN', 'until 2:00 am'],
  ['02:01', allWeek(late), 'Closed', 'opens at 7:00 am'],
  ['00:00', allWeek(midnight), 'Closed', 'opens at 7:00 am'],
  ['12:00', { ...allWeek(locatorAllDay), twentyFourHrStore: true }, 'OPEN', '24 hours'],
  // A 24-hour store may also close on a holiday.
  [
    '18:00',
    {
      ...allWeek(locatorAllDay),
      twentyFourHrStore: true,
      hoursWed: { open: '10:00 am', close: '5:00 pm', isHoliday: true },
      hoursThu: { ...closed, isHoliday: true },
    },
    'Closed',
    'opens at midnight on Friday',
  ],
  ['12:00', { hoursWed: locatorAllDay }, 'OPEN', 'until midnight'],
  ['12:00', { hoursWed: { open: '0:00 am', close: '0:00 pm' } }, 'OPEN', '24 hours'],
  ['12:00', { hoursWed: { open: '12:00 AM', close: '11:59 PM' } }, 'OPEN', '24 hours'],
  ['12:00', { hoursWed: { open: '12:00 am', close: '12:00 am' } }, 'Closed', ''],
  ['12:00', { hoursWed: closed }, 'Store is temporary closed', ''],
  ['12:00', { hoursWed: undefined }, 'Store is temporary closed', ''],
])('at %s %j is: %s %s', (time, hours, bold, normal) => {
  // The date text has no offset and is read as local time, so the cases hold in whatever time zone
  // the tests run.
  goTo(time);
  const store = createStore(hours);
  expect(formatOpenHours(store)).toEqual({ bold, normal });
  // The flag and the text are derived in separate steps, so this keeps them from contradicting
  // each other.
  expect(parseStoreOpeningHours(store).isStoreOpenToday).toBe(bold === 'OPEN');
});

test('the day after Saturday is Sunday', () => {
  // 20 June is a Saturday, weekday 6. The rotated week then starts at 0, and (6 + 1) % 7 = 0 makes
  // Sunday count as tomorrow.
  goTo('22:00', 20);
  const dayName = 'Sunday';
  expect(findNextOpenDay(createStore({}))).toEqual({ futureOpenTime: '7:00 am', dayName, isTomorrow: true });
  expect(findNextOpenDay(createStore(allWeek(closed)))).toEqual({ closedAllDays: true });
});

test('the status in the store’s time zone is preferred', () => {
  // By the phone's clock the store is open until 9:00 pm, which differs from the message in its
  // facts, so the text comes from the message without its leading "Closed. ".
  goTo('20:15');
  const messageToDisplay = 'Closed. Opens at 7:00 am tomorrow';
  const store = createStore({ openedNow: false, messageToDisplay });
  expect(getOpenStatus(store)).toEqual({
    bold: 'Closed',
    normal: 'opens at 7:00 am tomorrow',
    isOpen: false,
  });
  // The store is closed on this weekday, not temporarily.
  expect(getOpenStatus({ ...store, hoursWed: closed })).toMatchObject({
    bold: 'Closed',
    normal: 'opens at 7:00 am tomorrow',
  });
  // The store is open by both clocks, but in its time zone it is another day.
  const open = { openedNow: true, messageToDisplay: 'Open until 5:00 pm' };
  // Both sides say open, but 5:00 pm and 9:00 pm differ, and that is enough for the message to
  // win.
  expect(getOpenStatus(createStore(open))).toEqual({ bold: 'OPEN', normal: 'until 5:00 pm', isOpen: true });
  // With neither openedNow nor a message, the phone's own result is used.
  expect(getOpenStatus(createStore({}))).toMatchObject({ bold: 'OPEN', isOpen: true });
  expect(getOpenStatus(createStore({ status: false }))).toEqual({
    bold: 'Closed',
    normal: '',
    isOpen: false,
  });
});

test('hours are shown without leading zeros, and the week starts on Monday', () => {
  const hours = formatHours(
    createStore({
      hoursMon: { open: '07:30 am', close: '00:00 am' },
      hoursTue: { open: '10:00 am', close: '12:00 pm' },
    }),
  );
  // Object keys keep their insertion order, so a screen that lists the entries depends on Monday
  // being inserted first.
  expect(Object.keys(hours)[0]).toBe('Monday');
  expect(hours).toMatchObject({
    Monday: { open: '7:30 am', close: '0:00 am' },
    Tuesday: { open: '10:00 am', close: '12:00 pm' },
  });
});

test('a permanently closed store has no opening hours', () => {
  const store = createStore({ status: false, hoursMon: { open: '7:30 am', close: '9:00 pm' } });
  // The weekdays stay in the result as entries without times, so the check looks for times rather
  // than for an empty object.
  expect(Object.values(formatHours(store)).filter(({ open, close }) => open || close)).toEqual([]);
});
