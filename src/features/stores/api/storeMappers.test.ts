/*
 * Checks how a store from the back end is mapped to the record that the app uses. The tests call
 * the mapper directly with one complete store and vary its hours, so they need no server.
 */
import { mapToStoreTypeNew } from './storeMappers';
import type { StoreDetails } from './wire';

const day = { open: '7:30 am', close: '9:00 pm' };
const details: StoreDetails = {
  storeNumber: '2841',
  address1: '1200 Mill Road',
  city: 'Omaha',
  state: 'NE',
  zip: '68102',
  phoneNumber: '4025550142',
  active: true,
  open24Hours: false,
  openedNow: true,
  latitude: 41.25,
  longitude: -95.93,
  messageToDisplay: 'Open until midnight',
  storeFullHours: {
    Monday: { open: '7:30 am', close: 'Midnight' },
    Tuesday: day,
    Wednesday: day,
    Thursday: day,
    Friday: day,
    Saturday: day,
    Sunday: day,
  },
};

test('a store from the back end becomes a store record', () => {
  // "Midnight" becomes "12:00 am", and the distance is kept as a text without rounding, unlike the
  // whole miles of a locator search.
  expect(mapToStoreTypeNew(details, 1.7)).toMatchObject({
    storeNum: '2841',
    address: '1200 Mill Road',
    hoursMon: { open: '7:30 am', close: '12:00 am' },
    hoursSun: day,
    openCode: true,
    storeTemporaryClosed: false,
    miles: '1.7',
  });
});

test('a store without any hours is temporarily closed, and one that closes on Sundays is not', () => {
  // Only the closing times decide: one closed day leaves six with a time, while seven closed days
  // mean a temporary closure. Missing hours are unknown, so they don't count as closed.
  const closed = { open: '', close: '' };
  const week = (sunday: typeof closed, others: typeof closed) => {
    const days = { Monday: others, Tuesday: others, Wednesday: others, Thursday: others };
    return { ...details, storeFullHours: { ...days, Friday: others, Saturday: others, Sunday: sunday } };
  };
  expect(mapToStoreTypeNew(week(closed, day)).storeTemporaryClosed).toBe(false);
  expect(mapToStoreTypeNew(week(closed, closed)).storeTemporaryClosed).toBe(true);
  expect(mapToStoreTypeNew({ ...details, storeFullHours: undefined })).toMatchObject({
    storeTemporaryClosed: false,
    hoursMon: {},
  });
});
