/*
 * Runs both vehicle services over HTTP against one back end that is started for the whole file.
 * Each test walks through the steps as a client would, feeding values from one reply into the next
 * request. The expected values come from the vehicle data of the back end, so a change there can
 * break these tests.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';

let backEnd: Awaited<ReturnType<typeof start>>;
// The void drops the value of the assignment, so the hook doesn't hand the back end to the test
// runner.
beforeAll(async () => void (backEnd = await start(0)));
afterAll(() => backEnd.stop());

test('the vehicle catalogue offers each choice from the type to the engine', async () => {
  const { call } = createTestClient(backEnd.origins.catalogue);
  const getOptions = async (resource: string, choices: Record<string, string | number> = {}) => {
    // The choices are spread last, so a test can replace a default, as with the type "Motorcycle"
    // below. Numbers become texts because a query has nothing else.
    const query = new URLSearchParams({
      country: 'USA',
      type: 'Car & Truck',
      preview: 'false',
      isHolvikOnlyVehicle: 'false',
      ...Object.fromEntries(Object.entries(choices).map(([name, value]) => [name, String(value)])),
    });
    const path = `/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1/vehicle-${resource}`;
    return (await call('GET', `${path}?${query}`)).body;
  };
  // The order counts here: the service keeps the order of its own list of types.
  expect(await getOptions('types')).toEqual(['Car & Truck', 'Motorcycle', 'Recreational']);
  expect(await getOptions('types', { isHolvikOnlyVehicle: 'true' })).toEqual(['Car & Truck']);
  expect((await getOptions('years')).slice(0, 2)).toEqual([2026, 2025]);

  const makes = await getOptions('makes', { year: 2013 });
  // The make is looked up by name, and its id is used afterwards, so the test doesn't depend on
  // how ids are assigned.
  const volkswagen = makes.otherMakes.find((make: { makeName: string }) => make.makeName === 'Volkswagen');
  expect(makes.popularMakes.length).toBeGreaterThan(3);
  // Motorcycles have makes in 2013 or not, but in neither case popular ones.
  expect((await getOptions('makes', { year: 2013, type: 'Motorcycle' })).popularMakes).toEqual([]);

  const chosen = { year: 2013, makeId: volkswagen.makeId };
  // Destructuring takes the first popular model, so this also checks that the Jetta leads the
  // list.
  const [jetta] = (await getOptions('models', chosen)).popularModels;
  expect(jetta).toMatchObject({ modelName: 'Jetta', modelDisplayName: null });
  const model = { ...chosen, modelId: jetta.modelId };
  expect(await getOptions('submodels', model)).toContainEqual(
    expect.objectContaining({ subModelName: 'GLI' }),
  );
  // The engine step doesn't read subModelId, so an empty one must not lead to an error.
  const engines = await getOptions('engines', { ...model, subModelId: '' });
  expect(engines.map(({ engineName }: { engineName: string }) => engineName)).toEqual([
    '2.0L 4 cyl',
    '2.5L 5 cyl',
    '2.0L 4 cyl Turbo',
    '2.0L 4 cyl Turbo Diesel',
  ]);
  // Without a year, the reply is an error body instead of a list. The client returns bodies for
  // any status, so it can be compared directly.
  expect(await getOptions('makes')).toMatchObject({ errorMessageKey: 'invalid.year' });
});

test('the older service finds the same vehicle by its names', async () => {
  const { call } = createTestClient(backEnd.url);
  const getOptions = async (resource: string, query: Record<string, string>) =>
    (
      await call(
        'GET',
        `/external/product-discovery/vehicle-identification/v1/${resource}?${new URLSearchParams(query)}`,
      )
    ).body;
  // Choices not made yet are sent as empty texts. Each step below copies the object and fills in
  // one more name.
  const chosen = { vehicleYear: '', vehicleMakeName: '', vehicleModelName: '' };
  expect((await getOptions('vehicle-years', chosen))[0]).toEqual({ vehicleYear: '2026' });
  const year = { ...chosen, vehicleYear: '2015' };
  expect(await getOptions('vehicle-makes', year)).toContainEqual({ vehicleMakeName: 'Ford' });
  const make = { ...year, vehicleMakeName: 'Ford' };
  expect((await getOptions('vehicle-models', make)).listOfModels).toContain('F-150');
  const engines = await getOptions('vehicle-engines', { ...make, vehicleModelName: 'F-150' });
  expect(engines).toHaveLength(4);
  expect(engines).toContainEqual({ kvVehicleId: '1601154', kvVehicleEngineName: '5.0L V8' });

  // The plate leads to the same id as the engine list above, which shows that both ways reach one
  // vehicle.
  expect(await getOptions('vehicles', { licensePlateNumber: 'TRK205', licensePlateState: 'NE' })).toEqual([
    { kvVehicleId: '1601154', vehicleDisplayName: '2015 Ford F-150 5.0L V8' },
  ]);
  // A plate that matches no vehicle gives an empty list, not an error.
  expect(await getOptions('vehicles', { licensePlateNumber: 'GONE01', licensePlateState: 'NE' })).toEqual([]);
  // This VIN leaves three vehicles open, so the customer still has to choose.
  expect(await getOptions('vehicles', { vehicleIdentificationNumber: '3VWBGAFX8DK000001' })).toHaveLength(3);
});
