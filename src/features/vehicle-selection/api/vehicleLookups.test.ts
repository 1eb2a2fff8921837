/*
 * Runs the lookups of both pickers and the VIN decoder against the back end of a test shop. The
 * tests share one `shop`, which starts once and is reset to a guest before each test. They check
 * the exact queries, what callers get after a failure, and the VIN results with the catalogue flag
 * on and off.
 */
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { readCookies } from '@/core/cookies/cookies';
import { startTestShop } from '@/core/http/testShop';
import { store } from '@/core/store/store';
import * as catalogue from './catalogueApi';
import * as identification from './identificationApi';
import { decodeVin } from './vinApi';

/**
 * Has 17 characters and a single "X"; the invalid VINs below are made from it.
 */
const JETTA = '3VWBGAFX8DK000001';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());
beforeEach(() => shop.reset('guest'));

/**
 * Looks only at the latest request, so a test must await its lookup first. The values are joined
 * without encoding, which is why "Car & Truck" appears as it is.
 */
const lastQuery = () =>
  Object.entries(shop.requests().at(-1)!.query)
    .map(([name, value]) => `${name}=${String(value)}`)
    .join('&');

const retailer = 'country=USA&customerType=B2C&salesChannel=ECOMM';
/**
 * Shared by the steps "SubModel" and "Engine". "Model" sends `preview` before `transitionPhase`,
 * so its query is written out.
 */
const end = 'transitionPhase=true&isHolvikOnlyVehicle=false&preview=false';
test.each([
  ['Year', `${retailer}&type=Car & Truck&preview=false&isHolvikOnlyVehicle=false`],
  ['Make', `${retailer}&type=Car & Truck&year=2013&preview=false&isHolvikOnlyVehicle=false`],
  [
    'Model',
    `${retailer}&year=2013&makeId=57&type=Car & Truck&preview=false&transitionPhase=true&isHolvikOnlyVehicle=false`,
  ],
  ['SubModel', `${retailer}&year=2013&makeId=57&modelId=5701&type=Car & Truck&${end}`],
  // The sub-model step was skipped.
  ['Engine', `${retailer}&year=2013&makeId=57&modelId=5701&subModelId=&type=Car & Truck&${end}`],
])('the query to the vehicle catalogue for the step %s', async (section, query) => {
  // The same choices go to every step, which shows that the query for "Year" leaves out the later
  // ones. No vehicle type is given, so the default appears.
  const ymmeModel = { year: '2013', makeId: '57', modelId: '5701' };
  await catalogue.getSectionDataList({ section, ymmeModel, isTransitionPhase: true, isHolvik: false });
  expect(lastQuery()).toBe(query);
});

test('the query of the older picker has the choices so far, and empty texts for the rest', async () => {
  const [models] = await identification.getSectionDataList('Model', { year: '2013', make: 'Volkswagen' });
  expect(lastQuery()).toBe(
    'country=USA&salesChannel=ECOMM&customerType=B2C&vehicleYear=2013&vehicleMakeName=Volkswagen&vehicleModelName=',
  );
  expect(models).toMatchObject({
    title: 'Model',
    data: expect.arrayContaining([{ id: 'Jetta', title: 'Jetta' }]),
  });
});

test('a failed request is reported to its caller and does not change the cookies', async () => {
  const model = { year: '2013', make: 'Volkswagen', makeId: '57', model: 'Jetta', modelId: '5701' };
  const add = () =>
    Promise.all([
      catalogue.addVehicleToAccount({ ymmeModel: model }),
      identification.addVehicleToAccount('5701131'),
    ]);
  // Adds the vehicle successfully first, so that there are cookies which the failure below could
  // change.
  await add();
  const before = (await readCookies()).text;
  expect(before).toContain('preferredVehicleModel=Jetta');

  // From here on the requests fail with status 500. Adding gives null and the vehicle types give
  // an empty list, but loading the choices of a step rejects.
  shop.backEnd.reply({ path: '/', status: 500 });
  expect(await add()).toEqual([null, null]);
  expect((await readCookies()).text).toBe(before);
  expect(await catalogue.getYmmeAcesVehicleTypes({ isHolvik: false })).toEqual([]);
  await expect(identification.getSectionDataList('Year', {})).rejects.toThrow('500');
});

describe.each([true, false])('with the vehicle catalogue flag %s', (useACESEndpoints) => {
  // Runs after the outer `beforeEach`, so the reset can't undo the flag. `void` makes the hook
  // return nothing.
  beforeEach(() => void store.dispatch(setMonetateFlagsState({ useACESEndpoints })));

  // The extra "I" makes 18 characters, and `decodeVin` drops the first. Seventeen ones pass the
  // format check, so the alert comes from an empty result. `slice(7)` leaves 10 characters, one
  // fewer than the minimum of 11.
  test.each([
    ['a VIN', JETTA, { vehicles: expect.objectContaining({ length: useACESEndpoints ? 4 : 3 }) }],
    ['a VIN with an extra first character from the scanner', `I${JETTA}`, { vehicles: expect.anything() }],
    [
      'a VIN of no known vehicle',
      '1'.repeat(17),
      { alertMessage: expect.stringContaining('could not find') },
    ],
    ['a VIN that is too short', JETTA.slice(7), { alertMessage: 'Your VIN barcode is invalid.' }],
    [
      'a VIN with an invalid character',
      JETTA.replace('X', '-'),
      { alertMessage: 'Your VIN barcode is invalid.' },
    ],
  ])('the result for %s', async (_, vin, result) => {
    expect(await decodeVin(vin)).toMatchObject(result);
  });
});
