/*
 * Tests the garage over HTTP against one back end that is started for the whole file. Before each
 * test the back end is put in the guest situation, and tests about a member replace that with
 * their own. `visit` gives each customer a client with its own cookies, and most checks compare
 * the vehicle names it returns, where capitals mark the preferred vehicle. One test also changes
 * the back end's state directly, to get a garage with two trucks of the same catalogue id.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';
import { allProducts } from '../world/catalogue/products';
import { deliveryTypes } from '../world/deliveryTypes';

let backEnd: Awaited<ReturnType<typeof start>>;
// `void` drops the value of the assignment, so the hook resolves to nothing.
beforeAll(async () => void (backEnd = await start(0)));
beforeEach(() => backEnd.situation('guest'));
afterAll(() => backEnd.stop());

const own = '/ecomm/b2c/v2/currentUser/vehicles';
const decoder = `${own}/vehicleDecoder`;
const jettaVin = '3VWBGAFX8DK000001'; // three engines of the same size

/**
 * A client with helpers for its garage. `list` and `show` return the vehicle names, the preferred one in capitals.
 */
const visit = () => {
  const visitor = createTestClient(backEnd.url);
  // Works on a reply already received, so a test can check the garage that a POST or DELETE sends
  // back without asking for it again.
  const show = (reply: { body: { vehiclesInfo: { vehicleName: string; preferredVehicle: boolean }[] } }) =>
    reply.body.vehiclesInfo.map(({ vehicleName, preferredVehicle }) =>
      preferredVehicle ? vehicleName.toUpperCase() : vehicleName,
    );
  // Sends a form instead of using `call`, so the visitor's cookies have to be copied into the
  // header by hand. Without them the request wouldn't belong to the same visitor.
  const prefer = async (version: string, form: Record<string, string>) => {
    const reply = await fetch(`${backEnd.url}/ecomm/b2c/${version}/ymme/updatePreferredVehicle`, {
      method: 'POST',
      headers: { Cookie: [...visitor.cookies].map((pair) => pair.join('=')).join('; ') },
      body: new URLSearchParams(form),
    });
    return { status: reply.status, body: await reply.json() };
  };
  return { ...visitor, show, prefer, list: async () => show(await visitor.call('GET', own)) };
};

test('a guest can add vehicles in each way, and the page header shows the last one', async () => {
  const guest = visit();
  expect(await guest.list()).toEqual([]);

  const byId = await guest.call('POST', own, { vehicleId: '3301191' });
  expect(guest.show(byId)).toEqual(['2019 HONDA CIVIC 2.0L 4 CYL']);

  const { acesVehicleAttributes } = byId.body.vehiclesInfo[0];
  // A reply holds the ids under `vehicleQuestionsIds`, but a request needs them under `engineIds`,
  // so they are taken out here and sent back under the other name.
  const { vehicleQuestionsIds, ...choices } = acesVehicleAttributes;
  const byChoices = await guest.call('POST', '/ecomm/b2c/v3/currentUser/vehicles', {
    acesVehicleAttributes: { ...choices, year: 2018, engineIds: { ...vehicleQuestionsIds, engineVinId: 2 } },
  });
  // `toContain`, because the 2019 Civic is still in the garage. The capitals show that the new
  // vehicle took over as the preferred one.
  expect(guest.show(byChoices)).toContain('2018 HONDA CIVIC 1.5L 4 CYL TURBO');

  // Looking up a plate also adds the vehicle. The reply holds just the match, while the list below
  // has all three vehicles.
  expect((await guest.call('GET', `${decoder}?licensePlate=trk205&state=NE`)).body.vehiclesInfo).toHaveLength(
    1,
  );
  expect(await guest.list()).toEqual([
    '2019 Honda Civic 2.0L 4 cyl',
    '2018 Honda Civic 1.5L 4 cyl Turbo',
    '2015 FORD F-150 5.0L V8',
  ]);
  expect((await guest.call('GET', '/ecomm/b2c/v3/page/header')).body.vehicleMap).toMatchObject({
    vehicleCount: '3',
    year: '2015',
    model: 'F-150',
  });
  // A second visitor starts with no cookies and must not see the first one's garage.
  expect(await visit().list()).toEqual([]);
});

test('a vehicle can be added without sub-model and engine, which the customer can add later', async () => {
  const guest = visit();
  const civic = { year: 2019, makeId: 33, modelId: 3301 };
  const add = (more: object) =>
    guest.call('POST', '/ecomm/b2c/v3/currentUser/vehicles', {
      acesVehicleAttributes: { ...civic, ...more },
    });
  expect(guest.show(await add({}))).toEqual(['2019 HONDA CIVIC']);
  // The garage's own id, kept to prove below that adding the engine changes this vehicle and
  // doesn't create another.
  const [{ vehicleId }] = (await guest.call('GET', own)).body.vehiclesInfo;
  const part = allProducts().find(({ fits }) => fits?.value === 'Honda 1.5L 4 cyl Turbo')!;
  // The part goes into the cart while the engine is still unknown. `addVehicle` moves such cart
  // lines to the new catalogue id, which is why the order further down shows the turbo engine and
  // a fitting part.
  await guest.call('POST', '/ecomm/b2c/order/v4/item', {
    skuId: part.sku,
    productId: part.productId,
    fulfillmentTypeId: deliveryTypes.home,
    quantity: 1,
    vehicleId: '3301190',
  });
  const { vehiclesInfo } = (await add({ engineIds: { engineVinId: 2 } })).body;
  // An array in `toMatchObject` must also have the same length, so this fails if a second Civic
  // appears.
  expect(vehiclesInfo).toMatchObject([{ vehicleId, engine: '1.5L 4 cyl Turbo' }]);
  const { orders } = (await guest.call('GET', '/ecomm/b2c/order/v4/details')).body;
  expect(orders[0].shipmentInfoList[0].lineItemList).toMatchObject([
    { vehicleFit: true, vehicleDisplayName: '2019 Honda Civic 1.5L 4 cyl Turbo' },
  ]);
  // A missing model is a malformed request and gives 400. A well-formed choice that matches no
  // vehicle gives 404.
  expect((await add({ modelId: null })).status).toBe(400);
  expect((await add({ year: 1950 })).status).toBe(404);
});

test('a VIN with several matches adds a vehicle without an engine, and the customer can choose it', async () => {
  const guest = visit();
  // Sent in lower case, yet the vehicle must come back with the VIN in capitals.
  const { vehiclesInfo } = (await guest.call('GET', `${decoder}?vin=${jettaVin.toLowerCase()}`)).body;
  // The model without an engine comes first, as it is the one put into the garage. The three
  // matches of the VIN follow, for the customer to choose from.
  expect(vehiclesInfo.map(({ engine }: { engine: string }) => engine)).toEqual([
    '',
    '2.0L 4 cyl',
    '2.0L 4 cyl Turbo',
    '2.0L 4 cyl Turbo Diesel',
  ]);
  expect(vehiclesInfo[0]).toMatchObject({ vin: jettaVin, preferredVehicle: true, mileageRate: null });

  const { engine, acesVehicleAttributes } = vehiclesInfo[3];
  // Choosing the diesel must change the Jetta that was just added, so the garage still holds one
  // vehicle afterwards.
  const corrected = await guest.call('POST', '/ecomm/b2c/v3/currentUser/vehicles', {
    acesVehicleAttributes: {
      ...acesVehicleAttributes,
      engineName: engine,
      engineIds: acesVehicleAttributes.vehicleQuestionsIds,
    },
  });
  const tdi = ['2013 VOLKSWAGEN JETTA 2.0L 4 CYL TURBO DIESEL'];
  expect(guest.show(corrected)).toEqual(tdi);
  // The same VIN again has three matches, but `chooseMatch` prefers the one already in the garage,
  // so the chosen engine isn't lost.
  await guest.call('GET', `${decoder}?vin=${jettaVin}`);
  expect(await guest.list()).toEqual(tdi);

  for (const nothing of [
    `vin=${jettaVin.replace('1', '2')}`,
    'licensePlate=GONE01&state=NE',
    'licensePlate=&state=NE',
  ])
    expect((await guest.call('GET', `${decoder}?${nothing}`)).body).toEqual({ vehiclesInfo: [] });
  expect((await guest.call('GET', decoder)).status).toBe(400);
});

test('a second car of the same model is added to the first', async () => {
  backEnd.situation('member with many vehicles');
  const elena = visit();
  // This plate may also belong to a hybrid, but she already has the other one.
  await elena.call('GET', `${decoder}?licensePlate=HBM772&state=IA`);
  expect(await elena.list()).toHaveLength(3);
  // Her Camry has a known engine that differs from the hybrid's, so this counts as another car and
  // becomes the fourth.
  await elena.call('POST', own, { vehicleId: '3201182' });
  expect(await elena.list()).toEqual([
    '2015 Ford F-150 XLT 5.0L V8',
    '2018 Toyota Camry 2.5L 4 cyl',
    '2012 Jeep Wrangler 3.6L V6',
    '2018 TOYOTA CAMRY 2.5L 4 CYL HYBRID',
  ]);

  // For the older service, these two have the same id.
  const [truck] = backEnd.state.visitor.customer!.shoppingData.garage;
  backEnd.state.visitor.customer!.shoppingData.garage.push({ ...truck!, vehicleId: '1', subModel: 'Lariat' });
  // The same request is sent twice and must reach the XLT first and the Lariat second. Otherwise
  // one of the two trucks could not be chosen through `v1`.
  const choose = async () => elena.show(await elena.prefer('v1', { vehicleID: truck!.catalogVehicleId }));
  expect(await choose()).toContain('2015 FORD F-150 XLT 5.0L V8');
  expect(await choose()).toContain('2015 FORD F-150 LARIAT 5.0L V8');
});

test('a member can switch vehicles, shop without one, edit and delete them', async () => {
  backEnd.situation('member with many vehicles');
  const elena = visit();
  const [truck, camry, jeep] = (await elena.call('GET', own)).body.vehiclesInfo;

  // `v2` takes the garage's id as `vehicleId`, while `v1` takes the catalogue id as `vehicleID`,
  // with a capital D.
  const switched = await elena.prefer('v2', { vehicleId: camry.vehicleId });
  expect(elena.show(switched)).toContain('2018 TOYOTA CAMRY 2.5L 4 CYL');
  const back = await elena.prefer('v1', { vehicleID: truck.catalogVehicleId });
  expect(elena.show(back)).toContain('2015 FORD F-150 XLT 5.0L V8');
  expect((await elena.prefer('v2', { vehicleId: 'x' })).status).toBe(404);

  // The mileage is sent with a comma and comes back as `85000`. Empty texts for colour and VIN are
  // accepted.
  const details = {
    vehicleId: jeep.vehicleId,
    currentMileage: '85,000',
    mileageRate: '12',
    mileageRatePer: 'mileageRatePerDay',
    drivingCondition: 'severe',
    sendIntervals: true,
    vehicleAlias: 'Mud',
    vehicleColor: '',
    vin: '',
  };
  await elena.call('POST', '/ecomm/b2c/v1/currentUser/vehicle', details);
  expect((await elena.call('GET', own)).body.vehiclesInfo[2]).toMatchObject({
    estimatedMileage: '85000',
    mileageRate: '12',
    severeOrNormal: 'severe',
    sendIntervals: true,
    nickName: 'Mud',
  });

  expect((await elena.call('DELETE', `${own}/${truck.vehicleId}`)).body.vehiclesInfo).toHaveLength(2);
  await elena.prefer('v2', { vehicleId: jeep.vehicleId });
  // Clears the preference only: both vehicles stay, and neither name is in capitals.
  await elena.call('DELETE', '/ecomm/b2c/v1/currentUser/vehicles/defaultVehicle');
  expect(await elena.list()).toEqual(['2018 Toyota Camry 2.5L 4 cyl', '2012 Jeep Wrangler 3.6L V6']);
  expect((await elena.call('DELETE', `${own}/${truck.vehicleId}`)).status).toBe(404);

  backEnd.expireSession();
  expect((await elena.call('GET', own)).status).toBe(401);
});

test('a vehicle is not added twice, and an unknown one is refused', async () => {
  const guest = visit();
  const add = (vehicleId: string) => guest.call('POST', own, { vehicleId });
  // Adds `3302191` and `3302201`. Adding the first one again must leave the garage at two.
  for (const year of ['19', '20']) await add(`3302${year}1`); // Accords
  expect((await add('3302191')).body.vehiclesInfo).toHaveLength(2);
  expect((await add('1')).status).toBe(404);
});
