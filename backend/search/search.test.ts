/*
 * Starts one back end for the whole suite and questions its product services over HTTP, as the web
 * shop and as the vehicle catalogue. Most tests take a real part from a first search and reuse its
 * numbers and page address in later calls, so few ids are written down here. The back end is
 * shared between tests, so each one begins with `visit`, which sets the situation again and
 * creates new clients.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';
import { vehicles } from '../world/vehicles/vehicles';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
});
afterAll(() => backEnd.stop());

const discovery = '/external/product-discovery/browse-search/v1';
const acesProducts = '/sls/b2c/product-discovery-browse-search-data/v1/products/search';
/**
 * The same car as catalogue id 3301191 in `search` below, so that both services rank parts for one
 * vehicle and their lists can be compared.
 */
const civic = { year: 2019, makeId: 33, modelId: 3301 };

const visit = () => {
  backEnd.situation('guest with a vehicle and a store');
  const [web, aces] = [createTestClient(backEnd.url), createTestClient(backEnd.origins.catalogue)];
  // `more` is spread last, so a test can replace the default vehicle as well as add fields. The
  // vehicle can't be left out this way; a test that needs none must call `web` itself.
  const search = async (searchText: string, more = {}) =>
    (await web.call('POST', `${discovery}/products/search`, { searchText, vehicleId: '3301191', ...more }))
      .body;
  const searchAces = async (searchText: string, more = {}) =>
    (await aces.call('POST', acesProducts, { searchText, baseVehicle: civic, ...more })).body;
  return { web, aces, search, searchAces };
};

test('both services find the same parts, with fitting ones first, and filter and sort them in the same way', async () => {
  const { search, searchAces } = visit();
  const sort = { sortFieldName: 'price', sortOrder: 'asc' };
  const skusOf = ({ skuRecords }: { skuRecords: { itemId: string }[] }) =>
    skuRecords.map(({ itemId }) => itemId);
  // The three rounds cover the plain order, a filter, and a sorted second page, where a different
  // order or page size in one service would show up as different ids.
  for (const more of [{}, { facet: 'Granite Stop' }, { sort, pageNumber: 2 }]) {
    const { searchResults: older } = await search('Brake pad', more);
    const { searchResults: newer } = await searchAces('Brake pad', more);
    expect(skusOf(newer)).toEqual(skusOf(older));
    // Two empty lists would also be equal, so this makes the comparison above mean something.
    expect(older.skuRecords).not.toHaveLength(0);
  }
  const { searchResults } = await searchAces('brake pads');
  expect(searchResults.skuRecords[0].vehicleFitment).toEqual({ vehicleFit: 'FIT' });
  expect(searchResults.visualCategories[0]).toMatchObject({ partGroupName: 'Brake Pads' });
  expect((await search('flux capacitor')).searchResults.totalNumberOfRecords).toBe(0);
});

test('a search finds parts by singular and plural, synonyms and typos, and by numbers with or without dashes', async () => {
  const { web, search } = visit();
  // Counts all records found and not just those on the returned page, so that sums and comparisons
  // below don't depend on the page size.
  const count = async (text: string) => (await search(text)).searchResults.totalNumberOfRecords;
  // `toSingular` turns "batteries" into "battery", so both texts come down to the same words.
  expect(await count('car battery')).toBe(await count('Car Batteries'));
  expect(await count('my brakes squeak')).toBeGreaterThan(0);
  const [{ partNumber }] = (await search('brake rotor')).searchResults.skuRecords;
  // A number with its last two characters missing and a dash that the shop doesn't print:
  // "AB12345" would become "AB-123". It must still be found by its beginning.
  const dashed = `${partNumber.slice(0, 2)}-${partNumber.slice(2, -2)}`;
  expect(await count(dashed)).toBeGreaterThan(0);
  // The first two are names that JavaScript objects inherit, which a lookup in a plain object
  // could mistake for entries. `toSearchWords` leaves no words of the next three, and no words
  // must mean no results, not all parts.
  for (const text of ['constructor', '__proto__', '🚗', '%', `"'`, 'x'.repeat(5000)])
    expect(await count(text)).toBe(0);

  // Customers write and call parts like this.
  for (const [text, name] of [
    ['wipper blads', 'wiper blade'],
    ['break pads', 'brake pads'],
    ['sparkplugs', 'spark plug'],
    ['engine oil', 'motor oil'],
    ['5w30', '5w-30'],
    ['H-11', 'bulb, h11'],
    ['low beam', 'headlight bulb'],
    ['windshield washer fluid', 'washer fluid'],
    ['air filter for my 2019 civic', 'air filter'],
    ["car won't start", 'starter'],
    ['headlamp', 'headlight bulb'],
    ['light bulb', 'headlight bulb'],
    ['front light', 'headlight bulb'],
    ['lamp', 'headlight bulb'],
    ['brakpads', 'brake pads'],
    ['oill filter', 'oil filter'],
    ['sparkplg', 'spark plug'],
    ['front left wheel bearing', 'wheel hub'],
    ['AC filter', 'cabin air filter'],
    ['tow hitch', 'trailer hitch'],
    ['left mirror for 2015 f-150', 'side mirror, left'],
    ['f 150 lariat 5.0 v8 rear brake pads', 'brake pads, rear'],
  ] as const) {
    // The list must not be empty, or the loop over the descriptions would check nothing. Comparing
    // the text along with the result makes a failure name the search that caused it.
    const { skuRecords } = (await search(text)).searchResults;
    expect([text, skuRecords.length > 0]).toEqual([text, true]);
    for (const { itemDescription } of skuRecords) expect(itemDescription.toLowerCase()).toContain(name);
  }

  // Another part that only shares a word must not be found, because the app would say that it fits.
  for (const text of [
    'timing belt',
    'fuel filter',
    'rear caliper',
    'brake light bulb',
    'high beam',
    'brake line',
  ])
    expect([text, await count(text)]).toEqual([text, 0]);

  // Finds both parts, though no part has all these words.
  expect(await count('brake pads and rotors')).toBe((await count('brake pads')) + (await count('rotors')));

  // The year and the model must not match the beginning of a SKU.
  for (const text of ['brake pads 2015', 'brake pads for 2015 f-150', 'ram 1500 brake pads'])
    expect([text, await count(text)]).toEqual([text, await count('brake pads')]);

  // Words that name a car must not count as words that a part has to contain, or this search would
  // find fewer batteries.
  expect(await count('battery for volkswagen golf')).toBe(await count('battery'));

  // Each suggestion has results.
  const suggest = async (searchTerm: string): Promise<string[]> => {
    // Encodes the term, as some have a space. The empty one is sent as `searchTerm=` and asks for
    // the popular searches.
    const query = new URLSearchParams({ searchTerm });
    return (await web.call('GET', `/external/product-discovery/autocomplete/v1/suggestions?${query}`)).body
      .generalSuggestions;
  };
  const suggested = [
    await suggest(''),
    await suggest('brake'),
    await suggest('se'),
    await suggest('cleaners'),
    await suggest('battrey'),
    await suggest('car batery'),
  ];
  // Only the last two terms are misspelt, so they must stay at the end of the list above.
  for (const names of suggested.slice(-2)) expect(names).toContain('Batteries');
  for (const text of suggested.flat()) expect([text, (await count(text)) > 0]).toEqual([text, true]);
});

test('without a chosen vehicle, parts for the vehicle in the search text come first', async () => {
  const { web, search } = visit();
  // Looked up by model and year, so that its catalogue id needn't be repeated here.
  const sprinter = vehicles.find(({ model, year }) => model === 'Sprinter 2500' && year === 2015)!;
  for (const [name, vehicleId] of [
    ['my 2019 civic', '3301191'],
    ['2015 sprinter 2500', sprinter.catalogVehicleId], // not a Ram 2500
  ]) {
    // First, the request names the vehicle by id, which tells which part should lead. Then a guest
    // sends only the text, and the same part must come first.
    backEnd.situation('guest with a vehicle and a store');
    const [fitting] = (await search('brake pads', { vehicleId })).searchResults.skuRecords;
    backEnd.situation('guest');
    const body = { searchText: `brake pads for ${name}` };
    // Calls the service directly, because `search` would add its default vehicle and the name in
    // the text would no longer decide.
    const found = await web.call('POST', `${discovery}/products/search`, body);
    // For the second name, `namedVehicles` counts two matching words for "Sprinter 2500" but one
    // for a model "2500", so only the Sprinter decides the order.
    expect(found.body.searchResults.skuRecords[0].itemId).toBe(fitting.itemId);
  }
});

test('a search that can only mean one thing opens its page', async () => {
  const { web, search } = visit();
  const [{ itemId, partNumber, productDetailsPageUrl: page }] = (await search('brake rotor')).searchResults
    .skuRecords;
  // `toNumber` removes labels, spaces, "#" and both kinds of dash, so "Part #AB12345" and "AB
  // 123–45" both become "ab12345". The number must be complete here, unlike in the search by its
  // beginning.
  for (const text of [
    itemId,
    partNumber.toLowerCase(),
    `${partNumber.slice(0, 2)} ${partNumber.slice(2, 5)}–${partNumber.slice(5)}`,
    `${itemId.slice(0, 5)}-${itemId.slice(5)}`,
    `Part #${partNumber}`,
    `SKU #${itemId}`,
  ])
    expect(await search(text)).toMatchObject({ redirectUrl: page });
  // The name of a category leads to the category's page, and a service such as an oil change to a
  // page of its own.
  expect(await search('Brakes')).toMatchObject({ redirectUrl: '/auto-parts/brakes' });
  expect((await search('oil change')).redirectUrl).toBe('/lp/oil-change');
  // The app gets a list of parts for the same text, so `deviceType` must reach the search.
  expect(
    (await search('oil change', { deviceType: 'app' })).searchResults.totalNumberOfRecords,
  ).toBeGreaterThan(1);

  // The search for part types opens a brand's page, but still returns records along with the
  // address.
  const partTypes = await web.call('POST', `${discovery}/part-types/search`, { searchText: 'granite stop' });
  expect(partTypes.body.redirectUrl).toBe('/brands/granite-stop');
  expect(partTypes.body.searchResults.skuRecords[0]).toMatchObject({ partTypeName: 'Brake Pads' });
});

test('a product page is the same in both services, and old addresses are redirected', async () => {
  const { web, aces, search } = visit();
  const [{ itemId, productDetailsPageUrl: page }] = (await search('brake rotor')).searchResults.skuRecords;
  // Ends with an open parameter, to which the tests below append a page address.
  const older = `/external/product-discovery/product/v1/products?vehicleId=3301191&productDetailsPageUrl=`;
  const newer = `/sls/b2c/product-discovery-product-data/v1/products?itemsIds=${itemId}&year=2019&modelId=3301`;
  const [one, other] = [
    (await web.call('GET', older + page)).body,
    (await aces.call('GET', `${newer}&productDetailsPageUrl=${page}`)).body,
  ];
  // The address is the current one, so there is nothing to redirect to.
  expect(one.redirectURL).toBeUndefined();
  // The older service tells the fit in two flags, the newer one in two words. Both must say that
  // the part fits and is made for certain vehicles.
  expect(one.pdpResults.products[0]).toMatchObject({
    itemId,
    vehicleFitFlag: true,
    vehicleSpecificFlag: true,
  });
  expect(other.pdpResults.products[0]).toMatchObject({
    itemId,
    vehicleFit: 'FITS',
    vehicleFitment: 'VEHICLE_SPECIFIC',
    productAttributes: expect.arrayContaining([{ name: 'Brand', value: expect.any(String) }]),
  });
  // The name in this address is wrong, so only the id before "_0_0" can lead to the current page.
  expect((await web.call('GET', `${older}/brakes/p/old-name/${itemId}_0_0`)).body.redirectURL).toBe(page);
  // An unknown barcode gives an empty list, not an error.
  const unknown = '/external/product-discovery/product/v1/products?upc=012345678905';
  expect((await web.call('GET', unknown)).body.pdpResults.products).toEqual([]);
});

test('a part for one engine needs more information until the engine is known', async () => {
  const { aces } = visit();
  const dieselAlternator = '51594895';
  const path = `/sls/b2c/product-discovery-product-data/v1/products?itemsIds=${dieselAlternator}&year=2013&modelId=5701`;
  // `chosenBaseVehicle` reads the digits after "engineVinId:". An empty answer has none, so the
  // engine stays open unless the customer's own vehicle has the same year and model.
  const askFor = async (engine = '') =>
    (await aces.call('GET', `${path}&vehicleQuestions=${engine}`)).body.pdpResults.products[0].vehicleFit;
  // The same part and car give three answers: no engine named, the engine that the part is made
  // for, and another engine of that model.
  expect([await askFor(), await askFor('engineVinId:4'), await askFor('engineVinId:1')]).toEqual([
    'NEED_MORE_INFO',
    'FITS',
    'DOES_NOT_FIT',
  ]);
});
