/*
 * Checks the warning for a home delivery quantity that next day can't cover, and that the advice
 * to reduce it appears only if next day arrives tomorrow.
 */
import { FulfillmentGroup, FulfillmentMethod } from './fulfillmentRecords';
import { getQuantityWarning } from './quantityWarning';

const { NEXTDAY, ONLINEORDER } = FulfillmentMethod;
const option = (fulfillmentTypeId: FulfillmentMethod, availableQty: number, day?: string) => ({
  fulfillmentTypeId,
  groupTypeId: FulfillmentGroup.ONLINEORDER,
  available: true,
  availableQty,
  estimatedDeliveryDate: day && `${day}T12:00:00-06:00`,
});

// The advice depends on today's date, so the clock starts on January 2: January 3 is one day away,
// January 4 two.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-02T20:05:00') }));
afterEach(() => jest.useRealTimers());

const tooMany = 'Max quantity exceeded for **Next Day Delivery**.';
test.each([
  [13, '2027-01-03', `${tooMany}\nReduce quantity to get your items tomorrow.`],
  [13, '2027-01-04', tooMany],
  [12, '2027-01-03', undefined],
])('the warning for %i parts, when only 12 arrive on %s', (quantity, day, warning) => {
  // A stock of 300 keeps 13 below the maximum, which has a warning of its own.
  const home = option(ONLINEORDER, 300);
  expect(getQuantityWarning(quantity, home, [option(NEXTDAY, 12, day), home])).toBe(warning);
});
