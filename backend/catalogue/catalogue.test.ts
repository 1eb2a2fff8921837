/*
 * Checks the catalogue mostly through HTTP requests to one back end that all tests share, and
 * calls the functions for related parts, fulfillment and delivery days directly. Tests that send
 * requests first choose a situation, usually through `visit`, which also creates fresh clients for
 * the two services. The situation belongs to the shared back end, so these tests have to run one
 * after another. Tests that depend on the time pass a fixed `now`, so their results don't change
 * with the calendar.
 */
import { start } from '../start';
import { createTestClient } from '../testClient';
import { allCategories } from '../world/catalogue/categories';
import { isSureToFit } from '../world/catalogue/fitment';
import { allProducts } from '../world/catalogue/products';
import { createWorld } from '../world/createWorld';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import { stores } from '../world/stores';
import { findVehicle } from '../world/vehicles/vehicles';
import { deliveryDay } from './deliveryDay';
import { fulfillmentOptions, optionFor } from './fulfillmentOptions';
import { relatedParts } from './relatedParts';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
});
afterAll(() => backEnd.stop());

const civic = '3301191';
const discovery = '/external/product-discovery/browse-search/v1';
const brakePads = '/auto-parts/brakes/brake-pads';

/**
 * Switches the shared back end to a situation and returns helpers that give only the body of a
 * reply. A later call switches the situation for everyone, so requests for an earlier one should
 * come first.
 */
const visit = (situation: Parameters<typeof backEnd.situation>[0] = 'guest') => {
  backEnd.situation(situation);
  // The two services have different origins, so each gets its own client.
  const [web, aces] = [createTestClient(backEnd.url), createTestClient(backEnd.origins.catalogue)];
  const get = async (path: string) => (await web.call('GET', path)).body;
  const shelf = async (query: string) =>
    (await get(`${discovery}/product-shelves?canonicalPath=${brakePads}&${query}`)).productShelfResults;
  return { get, shelf, getAces: async (path: string) => (await aces.call('GET', path)).body };
};

test('both services have the same categories, and know the addresses that are built into the app', async () => {
  const { get, getAces } = visit();
  const pageTypes = '/sls/b2c/product-discovery-seo-data-bs/v2/page-types';
  // One path differs from the shop's own address and the other has a slash at the end. Both must
  // lead to the same canonical path.
  for (const path of ['/brakes-and-traction-control/brake-pads', `${brakePads}/`]) {
    const expected = { pageType: 'ProductShelf', canonicalPath: brakePads };
    expect((await get(`${discovery}/page-types?canonicalPath=${path}`)).pageTypeResult).toMatchObject(
      expected,
    );
    expect((await getAces(`${pageTypes}?canonicalPath=${path}`)).acesPageTypeResult).toMatchObject(expected);
  }
  expect((await get(`${discovery}/page-types?canonicalPath=/nowhere`)).pageTypeResult).toBeUndefined();

  const menus = `${discovery}/navigation-menus`;
  const browse = '/sls/pd/product-navigation-search/v1/browse-categories';
  const idsOf = (list: Record<string, string>[], key: string) => list.map((one) => one[key]);
  // Without a `taxonomyPath`, the menu starts at the root of the tree.
  const [root] = (await get(menus)).categories;
  expect(root).toMatchObject({ displayName: 'Auto Parts', level: 'TopNavCategory' });
  // First the address from the app's own list, then the shop's.
  for (const [taxonomyPath, id] of [
    ['/parts', '10000000'],
    ['/auto-parts/brakes', '11'],
  ] as const) {
    const [level] = (await get(`${menus}?taxonomyPath=${taxonomyPath}&vehicleId=`)).categories;
    const aces = (await getAces(`${browse}?categoryIdPath=${id}`)).categoryResults[0];
    expect(level.childCategories.length).toBeGreaterThan(2);
    // Compares ids in order, so both services must list the same children in the same sequence.
    expect(idsOf(aces.childCategories, 'categoryIdPath')).toEqual(idsOf(level.childCategories, 'taxonomyId'));
  }
  expect((await getAces(`${browse}?categoryIdPath=11`)).popularParts[0]).toMatchObject({
    pageType: 'PartGroup',
    canonicalUrl: brakePads,
  });

  const shelves = allCategories.filter(({ partType }) => partType).map(({ path }) => path);
  const { topNavPageBody } = (await get('/ecomm/b2c/v2/browse/top-nav')).contentBlockList;
  // Each link of the popular parts must be the path of a real shelf. The reverse isn't required,
  // as `arrayContaining` allows further shelves.
  expect(shelves).toEqual(expect.arrayContaining(idsOf(topNavPageBody[0].shopByPagePopularParts, 'link')));
});

test('a shelf lists the parts that fit the given vehicle, in pages', async () => {
  const { shelf } = visit('guest with a vehicle and a store');
  const everything = await shelf('vehicleId=');
  const first = await shelf(`vehicleId=${civic}`);
  const second = await shelf(`vehicleId=${civic}&pageNumber=2`);
  expect(everything.totalNumberOfRecords).toBeGreaterThan(1000);
  expect(first.skuRecords).toHaveLength(12);
  // This holds only while the vehicle has 13 to 24 matching parts. With 30, for example, the
  // second page would have 12 records and not 18.
  expect(second.skuRecords).toHaveLength(first.totalNumberOfRecords - 12);
  const records = [...first.skuRecords, ...second.skuRecords];
  // A part that appeared on both pages would make the set smaller than the list.
  expect(new Set(records.map(({ itemId }) => itemId)).size).toBe(records.length);
  expect(records.every(({ vehicleFitmentFlag }) => vehicleFitmentFlag)).toBe(true);
});

test('a shelf shows which size the vehicle on this phone needs, if all its possible engines need the same', async () => {
  backEnd.situation('member with many vehicles');
  const { cookies, call } = createTestClient(backEnd.url);
  // This is the back end's own object and not a reply, so the change to the garage below affects
  // the requests that follow it.
  const { shoppingData } = backEnd.state.visitor.customer!;
  // Turns the whole body into text, so that the checks don't depend on where in the reply the size
  // appears.
  const finder = async (path: string) =>
    JSON.stringify((await call('GET', `/ecomm/b2c/v2/browse/category-products?seourl=${path}`)).body);
  const batteries = '/auto-parts/batteries-starting-charging/batteries';
  expect(await finder(batteries)).toContain('Group Size 65');
  // The cookie alone changes the vehicle: the same request now gives 24F where it gave 65 before.
  cookies.set('preferredVehicleId', shoppingData.garage[1]!.vehicleId);
  expect(await finder(batteries)).toContain('Group Size 24F');
  // With several vehicles and none preferred, no size may be shown, because it could be the wrong
  // one.
  cookies.set('preferredVehicleId', '').set('userVehicleCount', '3');
  expect(await finder(batteries)).not.toContain('Group Size');
  cookies.set('preferredVehicleId', shoppingData.garage[1]!.vehicleId);

  shoppingData.garage[1]!.catalogVehicleId = '5701130'; // a Jetta that may have a diesel engine
  expect(await finder(batteries)).toContain('Group Size 47');
  // The possible engines agree on the battery but not on the oil, so the size above is shown and
  // the viscosity isn't.
  expect(await finder('/chemicals-oil-wash/oils-fluids/motor-oil')).not.toContain('Viscosity');
});

test('filters narrow a shelf, show how many products they leave, and can be removed one by one', async () => {
  const { shelf, get } = visit();
  // Searches the values of all facets together and returns the first with this name.
  const find = (list: Awaited<ReturnType<typeof shelf>>, name: string) =>
    list.facets
      .flatMap(({ facetValues }: { facetValues: object[] }) => facetValues)
      .find((value: { facetValueDisplayName: string }) => value.facetValueDisplayName === name);
  // Keeps only the query of the link, because `shelf` adds the path of the brake pads itself.
  const follow = async (seoUrl: string) => shelf(seoUrl.split('?')[1] ?? '');

  const brand = find(await shelf(''), 'Granite Stop');
  const ofBrand = await follow(brand.seoUrl);
  expect(ofBrand.totalNumberOfRecords).toBe(brand.itemCount);
  // In a filter text such as "Granite Stop-Semi-Metallic", `readFilters` first takes "Granite
  // Stop" and then matches the rest as a whole. Splitting at each hyphen would look for "Semi" and
  // "Metallic", which are not its name.
  const material = find(ofBrand, 'Semi-Metallic'); // the name itself has a hyphen
  const both = await follow(material.seoUrl);
  expect(both.totalNumberOfRecords).toBe(material.itemCount);
  expect(find(both, 'Granite Stop').selectedFlag).toBe(true);
  // The link of a selected value removes it. Without the brand, more products must remain than
  // with both filters.
  expect((await follow(find(both, 'Granite Stop').seoUrl)).totalNumberOfRecords).toBeGreaterThan(
    material.itemCount,
  );
  // Removing the material must give exactly the link that chose the brand alone, whatever the
  // order of the clicks.
  expect(find(both, 'Semi-Metallic').seoUrl).toBe(brand.seoUrl);

  const brands = `${discovery}/brand-shelves?seoUrl=/brands/granite-stop`;
  const { brandShelfResults } = await get(`${brands}&sort=price-desc`);
  const skus = brandShelfResults.skuRecords.map(({ itemId }: { itemId: string }) => itemId);
  // The prices are requested in the order of the shelf, so they show how the shelf was sorted.
  const records = await get(`/ecomm/b2c/browse/v3/skus/price-availability/${skus}`);
  const prices = records.map(
    ({ skuPricingAndAvailability: one }: { skuPricingAndAvailability: Record<string, number> }) =>
      one.discountedPrice ?? one.retailPrice,
  );
  // `toSorted` returns a copy. Sorting in place would compare the list with itself and always
  // pass.
  expect(prices).toEqual(prices.toSorted((one: number, other: number) => other - one));
});

test('SKU records are in the order of the request, with the stock of the customer’s store', async () => {
  const { get, shelf } = visit('guest with a vehicle and a store');
  // Reversed, so that a reply in the shelf's own order would fail.
  const skus = (await shelf('')).skuRecords.map(({ itemId }: { itemId: string }) => itemId).toReversed();
  // Puts an unknown SKU in fourth place. It must be left out of the reply without leaving a gap or
  // moving the others.
  const path = [...skus.slice(0, 3), '00000000', ...skus.slice(3)].join(',');
  const records = await get(`/ecomm/b2c/browse/v3/skus/price-availability/${path}`);
  const idsOf = (list: { skuPricingAndAvailability: { skuId: string } }[]) =>
    list.map(({ skuPricingAndAvailability }) => skuPricingAndAvailability.skuId);
  expect(idsOf(records)).toEqual(skus);
  expect(await get(`/ecomm/b2c/browse/v3/deal/details/${path}`)).toHaveLength(skus.length);
  expect(await get(`/ecomm/b2c/v3/browse/sku/details/${path}`)).toEqual(records);

  // Takes the first option of each record, which is expected to be pickup.
  const pickups = (list: typeof records) =>
    list.map(
      (one: { skuPricingAndAvailability: { skuAvailabilityInfo: { fulfillmentOptions: object[] } } }) =>
        one.skuPricingAndAvailability.skuAvailabilityInfo.fulfillmentOptions[0],
    );
  expect(pickups(records)).toContainEqual(
    expect.objectContaining({ fulfillmentTypeId: deliveryTypes.pickup, available: true }),
  );
  // Without a store, nothing can be picked up.
  const withoutStore = await visit().get(`/ecomm/b2c/browse/v3/skus/price-availability/${path}`);
  expect(pickups(withoutStore)).not.toContainEqual(expect.objectContaining({ available: true }));
});

test('related parts fit the vehicle, whether the request names a part number, a product or a part type', async () => {
  const { get, shelf } = visit('guest with a vehicle and a store');
  // One brake pad supplies all three kinds of id, so the expected lists differ only because of
  // what each id tells.
  const [{ partNumber, eCommerceProductId, originalPartTypeId }] = (await shelf('')).skuRecords;
  const others = ['brake-parts-cleaner', 'brake-fluid'];
  for (const [id, expected] of [
    [partNumber, ['brake-rotors', ...others]],
    [eCommerceProductId, ['brake-rotors', ...others]],
    // A part type alone may be for the front or the rear.
    [originalPartTypeId, others],
  ]) {
    const related = `/ecomm/b2c/v2/browse/affinity/related-parts?vehicleId=${civic}&storeId=2107&productId=${id}`;
    // The shelf is the fourth piece of the link: `/auto-parts/brakes/brake-pads` splits into an
    // empty piece, `auto-parts`, `brakes` and `brake-pads`.
    const names = (await get(related)).affinityRelatedProducts.map(
      ({ seoUrl }: { seoUrl: string }) => seoUrl.split('/')[3],
    );
    expect(names).toEqual(expected);
  }
});

test('the related parts of a rear part are not for the front', () => {
  const vehicle = findVehicle(civic)!;
  // `isSureToFit` leaves out parts whose fit is still uncertain, so the result depends on the
  // position and not on the engine.
  const { productId } = allProducts().find(
    (one) => one.shelf.name === 'Struts & Shocks' && one.position === 'Rear' && isSureToFit(one, vehicle),
  )!;
  const related = relatedParts(createWorld(new Date()), productId, vehicle);
  expect(related.map(({ shelf }) => shelf.name)).toEqual(['Penetrating Oil', 'Torque Wrenches']);
});

// The columns are the store number, the day, and whether pickup and same day delivery are
// available.
test.each([
  ['2132', '2027-03-06', true, true],
  ['2132', '2027-03-07', true, false], // a Sunday, when this store is closed
  ['2127', '2027-03-06', false, false], // not open yet
])('store %s on %s: pickup %s, same day delivery %s', (number, day, picks, brings) => {
  const store = stores.find(({ storeNumber }) => storeNumber === number)!;
  const now = new Date(`${day}T12:00:00-06:00`);
  // One available product among the first 50 is enough, so false means that none of them offers
  // this type.
  const has = (type: DeliveryType) =>
    allProducts()
      .slice(0, 50)
      .some((product) => optionFor(fulfillmentOptions(product, store, now), type)?.available);
  expect([has(deliveryTypes.pickup), has(deliveryTypes.sameDay)]).toEqual([picks, brings]);
});

// The third column stands for both same day and next day delivery, which are expected to agree.
test.each([
  ['Floor Jacks', true, false, '2027-03-07'], // needs a truck
  ['Custom Floor Mats', false, false, '2027-03-21'], // not made yet
  ['Motor Oil', true, true, '2027-03-07'],
])('%s: pickup %s, same and next day delivery %s, home delivery on %s', (shelf, picks, isQuick, arrives) => {
  const store = stores.find(({ storeNumber }) => storeNumber === '2107')!;
  const now = new Date('2027-03-04T12:00:00-06:00');
  const products = allProducts().filter((product) => product.shelf.name === shelf);
  const has = (type: DeliveryType) =>
    products.some((product) => optionFor(fulfillmentOptions(product, store, now), type)?.available);
  const { pickup, sameDay, nextDay, home } = deliveryTypes;
  expect([has(pickup), has(sameDay), has(nextDay)]).toEqual([picks, isQuick, isQuick]);
  // The order is placed before the 20:00 cut-off, so it leaves on March 4. Home delivery adds 3
  // days, giving March 7, and a part made to order adds 14 more, giving March 21.
  expect(deliveryDay(products, home, store, now)).toBe(arrives);
});
