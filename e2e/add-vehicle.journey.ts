/*
 * Adds vehicles in the three ways the app offers: by year, make and model, by VIN, and by license
 * plate. `addBy` opens one of them, `choose` goes through the picker's lists, and
 * `expectShoppingFor` waits for the message and the garage behind it. Slow and failing replies
 * from `shop` show that repeated taps save a vehicle once and that a failure can be retried. Some
 * tests switch to the older lookups, and they do so before they open the form.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openTab } from './find';
import { press, pressTwice } from './press';
import type { Shop } from './shop';

/**
 * The values are the names of the buttons on the sheet, and the keys are what `addBy` accepts. A
 * changed label in the app must be changed here too.
 */
const ways = {
  model: 'Search by Year, Make, Model and Engine',
  vin: 'Input Your Vehicle Information Number',
  plate: 'Search by State License Plate',
};

/** Opens one of the ways to add a vehicle from the empty garage. */
async function addBy(page: Page, way: keyof typeof ways) {
  await openTab(page, 'Vehicle');
  // This label belongs to a garage without vehicles. Once there is one, the button is called "Add
  // new vehicle", so a test that starts with a vehicle can't use this helper.
  await press(page.getByRole('button', { name: 'ADD VEHICLE' }));
  await press(page.getByRole('button', { name: ways[way] }));
}

/** In a grouped list, the same item may appear twice. */
const choice = (page: Page, name: string) => page.getByRole('menuitem', { name, exact: true }).last();

async function choose(page: Page, ...names: string[]) {
  // One after the other, because each list appears only after the choice before it. The names must
  // follow the picker's order: year, make, model, submodel, engine.
  for (const name of names) await press(choice(page, name));
}

/**
 * Must run before the picker or form is opened, as the tests below do.
 */
const useOlderLookups = (shop: Shop) => shop.backEnd.set({ flags: { useACESEndpoints: false } });

/**
 * Looks at POST alone, because other methods on this path save no new vehicle. The path has no
 * version, as the older and the newer lookups save under v2 and v3.
 */
const countAdded = (shop: Shop) =>
  shop.requests('/currentUser/vehicles').filter(({ method }) => method === 'POST').length;

const expectShoppingFor = async (page: Page, vehicle: string) => {
  // The exact match matters where the names overlap: "2019 Honda Civic" must not pass for "2019
  // Honda Civic LX" when the submodel was skipped.
  await expect(page.getByText(`You are now shopping for ${vehicle}`, { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add new vehicle' })).toBeVisible();
};

test.describe('by make and model', () => {
  test('step by step, and repeated taps add it only once', async ({ page, shop }) => {
    // Keeps the save open for 0.8 seconds, so that several taps fall into it.
    shop.reply({ path: '/ecomm/b2c/v3/currentUser/vehicles', delayMs: 800 });
    await addBy(page, 'model');
    await choose(page, '2013', 'Volkswagen');
    // One of the models is popular, but it must not be selected automatically.
    await expect(page.getByRole('heading', { name: 'Choose Model' })).toBeVisible();
    await page.getByPlaceholder('Search Model').fill('jet');
    await expect(choice(page, 'Passat')).toBeHidden();
    await choose(page, 'Jetta', 'GLI', '2.0L 4 cyl Turbo');

    // Taps until the picker has closed.
    const add = page.getByRole('button', { name: 'Add Vehicle', exact: true });
    // Measured once, since the taps go to a fixed point on the screen. Unlike a tap on the
    // locator, they don't wait for the button to be enabled, so they also hit it while it is
    // saving.
    const position = (await add.boundingBox())!;
    while (await add.isVisible())
      await page.touchscreen.tap(position.x + position.width / 2, position.y + position.height / 2);
    await expectShoppingFor(page, '2013 Volkswagen Jetta GLI');
    expect(countAdded(shop)).toBe(1);
    expect(shop.events('Tealium.trackEvent')).toContainEqual([
      'add_vehicle',
      expect.objectContaining({ vehicleAddType: 'YMME', vehicleEngine: '2.0L 4 cyl Turbo' }),
    ]);
  });

  test('a single option is selected automatically, but not when the customer goes back to it', async ({
    page,
  }) => {
    await addBy(page, 'model');
    // For this year and make, the only model is chosen automatically, so the picker is already at
    // the submodel.
    await choose(page, '2023', 'Buick');
    await expect(page.getByRole('heading', { name: 'Choose SubModel' })).toBeVisible();
    // Going back shows the chosen model as current. The heading must then stay at "Choose Model",
    // or the customer could never leave the automatic choice.
    await press(page.getByRole('tab', { name: 'Model', exact: true }));
    await expect(choice(page, 'Enclave')).toHaveAttribute('aria-current', 'true');
    await expect(page.getByRole('heading', { name: 'Choose Model' })).toBeVisible();

    await press(page.getByRole('tab', { name: 'Year' }));
    await press(page.getByRole('button', { name: 'Motorcycle' }));
    // This model has no submodels and only one engine.
    await choose(page, '2007', 'Honda', 'CBR600RR');
    await expect(choice(page, '599cc 4 cyl')).toHaveAttribute('aria-current', 'true');
    // The button is hidden while the customer scrolls the list.
    await press(page.getByRole('button', { name: 'Scan Your Vin' }));
    await expect(page).toHaveTitle('Barcode Scanner | Kestrova');
  });

  test('on a phone in landscape', async ({ page }) => {
    await page.setViewportSize({ width: 740, height: 360 });
    await addBy(page, 'model');
    await choose(page, '2019', 'Honda', 'Civic', 'Sport', '1.5L 4 cyl Turbo');
    await press(page.getByRole('button', { name: 'Add Vehicle' }));
    await expectShoppingFor(page, '2019 Honda Civic Sport');
  });

  test('on a small phone, where the keyboard leaves the search field visible', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await addBy(page, 'model');
    await choose(page, '2019', 'Honda', 'Civic');
    const search = page.getByPlaceholder('Search SubModel');
    await press(search);
    // The test browser opens no keyboard of its own, so a lower window stands in for it: 330 of
    // the 640 pixels are left.
    await page.setViewportSize({ width: 360, height: 330 });
    await expect(page.getByRole('button', { name: 'Add Vehicle' })).toBeInViewport();
    await search.pressSequentially('tour');
    await choose(page, 'Touring');
  });

  test('a list or a save that fails can be retried', async ({ page, shop }) => {
    // Each failure happens once, so the retry succeeds. The first hits the list of makes, right
    // after the year is chosen, and the second hits the save.
    shop.reply({ path: '/*/vehicle-makes', status: 500, times: 1 });
    shop.reply({ path: '/ecomm/b2c/v3/currentUser/vehicles', status: 500, times: 1 });
    await addBy(page, 'model');
    await choose(page, '2019');
    await press(page.getByRole('button', { name: 'Refresh' }));
    await choose(page, 'Honda', 'Civic', 'LX');
    // The customer goes back and skips the submodel.
    await press(page.getByRole('tab', { name: 'SubModel' }));
    await press(page.getByRole('button', { name: 'Skip SubModel' }));
    await press(page.getByRole('button', { name: 'Add Vehicle' }));
    await press(page.getByRole('button', { name: 'Refresh' }));
    // "Refresh" doesn't save the vehicle by itself, so the customer presses the button again.
    await press(page.getByRole('button', { name: 'Add Vehicle' }));
    await expectShoppingFor(page, '2019 Honda Civic');
  });

  test('with the older picker, which selects a single engine automatically', async ({ page, shop }) => {
    useOlderLookups(shop);
    shop.reply({ path: '/external/*/vehicle-makes', status: 500, times: 1 });
    await addBy(page, 'model');
    await choose(page, '2017');
    await press(page.getByRole('button', { name: 'Refresh' }));
    await choose(page, 'Jeep');
    // Choosing the model also picks its single engine and saves the vehicle, so no "Add Vehicle"
    // follows. A double tap here could therefore save it twice.
    await pressTwice(choice(page, 'Wrangler'));
    await expectShoppingFor(page, '2017 Jeep Wrangler 3.6L V6');
    expect(countAdded(shop)).toBe(1);
  });
});

test('adding the first vehicle from Home returns to Home', async ({ page }) => {
  await page.goto('/');
  // Starts on Home instead of the garage, so `addBy` isn't used: it would open the Vehicle tab
  // first.
  await press(page.getByRole('button', { name: 'ADD VEHICLE' }));
  await press(page.getByRole('button', { name: ways.model }));
  await choose(page, '2013', 'Volkswagen', 'Jetta', 'GLI', '2.0L 4 cyl Turbo');
  await press(page.getByRole('button', { name: 'Add Vehicle', exact: true }));
  // No screen of the picker is left open.
  await expect(page.getByText('2013 Volkswagen', { exact: true })).toBeVisible();
  await press(page.getByRole('button', { name: 'Manage Vehicles' }));
  await expect(page.getByRole('button', { name: 'Add new vehicle' })).toBeVisible();
});

test.describe('by VIN', () => {
  const jetta = '3VWBGAFX8DK000001';
  // The button that opened the sheet has the same name, and the form's own button comes after it.
  const submit = (page: Page) => page.getByRole('button', { name: 'ADD VEHICLE' }).last();

  test('a single match is added at once, after a wrong VIN and a failed request', async ({ page, shop }) => {
    await addBy(page, 'vin');
    const field = page.getByLabel('vin', { exact: true });
    // Ten of the 17 characters are too few to submit.
    await field.fill(jetta.slice(0, 10));
    await expect(submit(page)).toBeDisabled();
    for (const [vin, message] of [
      [jetta.replace('FX8', 'FX9'), 'Sorry, we could not find the car for given VIN number.'],
      [jetta, 'Please try again in a few moments.'],
    ] as const) {
      await field.fill(vin);
      await press(submit(page));
      await expect(page.getByRole('alertdialog')).toContainText(message);
      // Set at the end of the round, so the wrong VIN still gets a real answer in the first round,
      // and the correct VIN meets the failure in the second.
      shop.reply({ path: '/*/vehicleDecoder', status: 500 });
      await press(page.getByRole('button', { name: 'OK', exact: true }));
    }
    // The failing reply has no `times` and would go on failing. The field still holds the correct
    // VIN, so pressing the button is enough.
    shop.backEnd.clearReplies();
    await press(submit(page));
    await expectShoppingFor(page, '2013 Volkswagen Jetta');
  });

  test('the customer chooses one of several matches, and a double tap adds it only once', async ({
    page,
    shop,
  }) => {
    useOlderLookups(shop);
    // Delays the save alone. The method and the `$` leave other requests under this path at full
    // speed.
    shop.reply({ path: '/ecomm/b2c/v2/currentUser/vehicles$', method: 'POST', delayMs: 800 });
    await addBy(page, 'vin');
    // Pasted with other characters around and inside the VIN.
    await page.getByLabel('vin', { exact: true }).fill(` VIN: ${jetta.replace('FX8', '-FX8 ')} `);
    // The field was given " VIN: 3VWBGA-FX8 DK000001 ", from which the app must take
    // 3VWBGAFX8DK000001.
    await press(submit(page));
    await expect(page.getByText('3 Vehicles')).toBeVisible();
    await pressTwice(page.getByRole('button', { name: '2013 Volkswagen Jetta 2.0L 4 cyl Turbo Diesel' }));
    await expectShoppingFor(page, '2013 Volkswagen Jetta 2.0L 4 cyl Turbo Diesel');
    expect(countAdded(shop)).toBe(1);
  });
});

// Runs the same journey once for each kind of lookup. The text goes into the title, because
// Playwright needs different titles within a file.
for (const [lookups, useACESEndpoints] of [
  ['the vehicle catalogue', true],
  ['the older lookups', false],
] as const)
  test(`by license plate, with ${lookups}`, async ({ page, shop }) => {
    shop.backEnd.set({ flags: { useACESEndpoints } });
    await addBy(page, 'plate');
    const field = page.getByLabel('License Plate required');
    const submit = page.getByRole('button', { name: 'Add Vehicle', exact: true });
    const state = page.getByRole('combobox', { name: 'state selector' });
    await field.fill('gone-01');
    await press(state);
    // The submit button is behind this menu item.
    await pressTwice(page.getByRole('menuitem').nth(1));
    await press(state);
    await press(page.getByRole('menuitem', { name: 'NE' }));
    await press(submit);
    await expect(
      page.getByText('Sorry, we cannot find your vehicle, please enter a new number.'),
    ).toBeVisible();

    // Lower case with a space, as a customer may type it, and it must still find the vehicle.
    await field.fill('trk 205');
    // The app retries the decoder once by itself.
    const [path, times] = useACESEndpoints ? ['/*/vehicleDecoder', 2] : ['/*/vehicles', 1];
    // With the decoder, one press sends two requests, and both must fail before the dialog
    // appears. With one failure, the app's own retry would succeed unnoticed.
    shop.reply({ path, status: 500, times });
    await press(submit);
    await expect(page.getByRole('alertdialog')).toContainText('There was a problem finding your vehicle.');
    await press(page.getByRole('button', { name: 'OK', exact: true }));
    await press(submit);
    await expectShoppingFor(page, '2015 Ford F-150 5.0L V8');
  });

test('a vehicle is added after its screen has closed, and the current screen stays open', async ({
  page,
  shop,
}) => {
  shop.situation('member with a vehicle and a store');
  await openTab(page, 'Vehicle');
  await press(page.getByRole('button', { name: 'Add new vehicle' }));
  await press(page.getByRole('button', { name: ways.plate }));
  await page.getByLabel('License Plate required').fill('trk 205');
  await press(page.getByRole('combobox', { name: 'state selector' }));
  await press(page.getByRole('menuitem', { name: 'NE' }));
  // Three seconds are enough to leave the form before the answer arrives.
  shop.reply({ path: '/*/vehicleDecoder', delayMs: 3000, times: 1 });
  await press(page.getByRole('button', { name: 'Add Vehicle', exact: true }));
  await press(page.getByRole('button', { name: 'Go back' }));
  // The customer has already opened another way to add a vehicle.
  const isFound = page.waitForResponse(/vehicleDecoder/);
  // The wait for the answer was started before this press. If it started afterwards, an answer
  // that arrived during the press would be missed.
  await press(page.getByRole('button', { name: ways.model }));
  await isFound;
  await expect(page.getByText('You are now shopping for 2015 Ford F-150 5.0L V8')).toBeVisible();
  // The picker's own button is still there, so the late answer has not closed the screen the
  // customer is on now.
  await expect(page.getByRole('button', { name: 'Close', exact: true })).toBeVisible();
});
