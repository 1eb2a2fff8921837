import { deliveryTypes } from '../backend/world/deliveryTypes';
import { expect, test } from './fixtures';
import { alert, visibleByRole, openTab, visibleText } from './find';
import { press, pressTwice } from './press';

// Fits the Honda Civic.
const pads = 'Granite Stop Ceramic Brake Pads, Front';
const padsPage = '/auto-parts/brakes/brake-pads/p/granite-stop-ceramic-brake-pads-front/97392634_0_0';
const prices = '/ecomm/b2c/browse/v3/skus/price-availability';

test('a product page starts with the data of its tile, and a failed price hides nothing else', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  await press(visibleByRole(page, 'button', 'Brake Pads'));
  const tile = visibleByRole(page, 'link', /Brake Pads/).first();
  const name = (await tile.textContent())!;

  shop.reply({ path: '*/v1/products', delayMs: 2000, times: 1 });
  shop.reply({ path: prices, status: 500 });
  await press(tile);
  await expect(visibleByRole(page, 'heading', name)).toBeVisible();
  await expect(page.getByTestId('product-details-screen-activity-indicator')).toBeVisible();
  await expect(page.getByTestId('carousel-view').locator('img').first()).toBeVisible();

  await expect(page.getByTestId('vehicle-fitment')).toContainText('Fits your 2019 Honda Civic');
  // The shelf below may show the same error.
  const failure = visibleText(page, "We couldn't load price and availability.");
  await expect(failure).toBeVisible();
  await expect(visibleByRole(page, 'heading', 'Product Description')).toBeVisible();
  shop.backEnd.clearReplies();
  await press(visibleByRole(page, 'link', 'Try again'));
  await press(page.getByRole('radio', { name: 'Home Delivery' }));
  await press(visibleByRole(page, 'button', `Add to cart ${name}`));
  await expect(page.getByText('Added to cart!')).toBeVisible();
  expect(shop.requests('/order/v4/item')[0]!.body).toMatchObject({
    fulfillmentTypeId: deliveryTypes.home,
    quantity: '1',
  });
});

test('a product page never shows the fitment of the previous vehicle', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await page.goto('/auto-parts/brakes/brake-pads/p/x/11306132_0_0');
  const fitment = page.getByTestId('vehicle-fitment');
  await expect(fitment).toContainText("Doesn't fit your 2015 Ford F-150");
  await press(visibleByRole(page, 'button', 'See parts that fit'));
  await expect(page.getByTestId('shelf-list')).toBeVisible();
  await press(visibleByRole(page, 'button', 'Go back'));

  // The answer for the Camry comes after the one for the Wrangler.
  shop.reply({ path: '*/v1/products', delayMs: 3000, times: 1 });
  await press(visibleByRole(page, 'link', 'Change Vehicle'));
  await press(page.getByRole('button', { name: '2018 Toyota Camry' }).first());
  await expect(fitment).toBeHidden();
  await press(visibleByRole(page, 'button', 'Vehicle'));
  await press(page.getByRole('button', { name: '2012 Jeep Wrangler' }).first());
  await press(visibleByRole(page, 'button', 'Shop'));
  await expect(fitment).toContainText('Fits your 2012 Jeep Wrangler');
  await page.waitForTimeout(3000);
  await expect(fitment).toContainText('Fits your 2012 Jeep Wrangler');
  // There are no related parts for the vehicles that the part doesn't fit.
  await expect(page.getByRole('heading', { name: 'Complete the Job' })).toBeVisible();
  expect(shop.requests('/affinity/related-parts')).toHaveLength(1);
});

for (const useACESEndpoints of [true, false])
  test(`a part for one engine is not shown as fitting while the engine is unknown, flag ${useACESEndpoints}`, async ({
    page,
    shop,
  }) => {
    shop.situation('guest with a vehicle and a store');
    shop.backEnd.set({ flags: { useACESEndpoints } });
    shop.backEnd.state.visitor.shoppingData!.garage[0]!.catalogVehicleId = '5701130';
    await page.goto('/');
    await press(visibleByRole(page, 'button', 'Motor Oil'));
    const answer = /^More info needed for your\s+2013 Volkswagen Jetta/;
    await expect(page.getByTestId('shelf-vehicle-fitment').first()).toHaveText(answer);
    await expect(page.getByText('In Stock', { exact: true }).first()).toBeVisible();
    await expect(page.getByText('RECOMMENDED', { exact: true })).toBeHidden();
    await press(visibleByRole(page, 'link', /Motor Oil/).first());
    await expect(page.getByTestId('vehicle-fitment')).toContainText(answer);
  });

test('the parts for a job are added to the cart together, or none of them', async ({ page, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await page.goto(padsPage);
  // The first tap replaces the button with links to other parts.
  await pressTwice(visibleByRole(page, 'button', /^SUBTOTAL/), 250);
  await press(page.getByRole('checkbox', { name: /Rotor/ }));

  shop.reply({ path: '/ecomm/b2c/order/v4/items', status: 409, times: 1 });
  const add = visibleByRole(page, 'button', /^ADD 3 ITEMS TO CART: \$/);
  await press(add);
  await press(alert(page).getByRole('button', { name: 'OK', exact: true }));
  await press(add);
  await expect(add).toBeHidden();
  const [refused, added] = shop.requests('/order/v4/items');
  expect(added!.body).toEqual(refused!.body);
  expect(added!.body).toMatchObject({
    itemsList: [{ skuId: '97392634', quantity: 1, fulfillmentTypeId: deliveryTypes.pickup }, {}, {}],
  });
  await expect
    .poll(() => shop.events('Tealium.trackEvent').map(([name]) => name))
    .toContain('PDP–addToCart:Affinity');
});

test('a product has large photos, a view from all sides and a video', async ({ page }) => {
  await page.goto('/auto-parts/x/p/corvane-remanufactured-alternator/68534777_0_0');
  await press(visibleByRole(page, 'button', 'Enlarge the pictures'));
  await press(visibleByRole(page, 'button', 'Show picture 2'));
  const hint = page.getByText('Pinch or double tap to see more detail.');
  await expect(hint).toBeInViewport();
  const photo = page.getByTestId('gallery-photo-1');
  await photo.dblclick({ position: { x: 200, y: 200 } });
  await expect(hint).not.toBeInViewport();
  // Two quick drags move the photo, and don't count as a double tap.
  for (const y of [400, 300]) {
    await page.mouse.move(200, y);
    await page.mouse.down();
    await page.mouse.move(200, y + 100, { steps: 3 });
    await page.mouse.up();
  }
  await page.waitForTimeout(400);
  await expect(hint).not.toBeInViewport();
  await photo.dblclick({ position: { x: 200, y: 200 } });
  await expect(hint).toBeInViewport();

  await press(page.getByRole('tab', { name: '360 Image' }));
  await press(visibleByRole(page, 'button', 'Turn the product'));
  const turntable = page.getByTestId('image').locator('img').last();
  await expect(turntable).toHaveAttribute('src', /\/0\.svg/);
  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(94, 300, { steps: 5 });
  await page.mouse.up();
  await expect(turntable).toHaveAttribute('src', /\/[56]\.svg/);

  await press(page.getByRole('tab', { name: 'Videos' }));
  await press(visibleByRole(page, 'button', 'Play video 1 of 1'));
  const video = page.locator('video');
  await expect.poll(() => video.evaluate((it: HTMLVideoElement) => it.currentTime)).toBeGreaterThan(0);

  await page.goBack();
  await expect(video).toHaveCount(0);
  await page.goBack();
  await expect(visibleByRole(page, 'button', 'Enlarge the pictures')).toBeVisible();
});

test('a made-to-order product is configured on the web site, and is in the cart afterwards', async ({
  page,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await page.goto('/x/p/cabinwell-made-to-order-floor-mats/46941392_0_0');
  await press(visibleByRole(page, 'button', 'CUSTOMIZE'));
  const site = page.frameLocator('iframe');
  await press(site.getByRole('button', { name: 'Add to cart' }));
  await expect(site.getByText('It is in your cart.')).toBeVisible();
  await press(visibleByRole(page, 'button', 'Close'));
  await press(visibleByRole(page, 'button', /cart.*\b1\b/i));
  await expect(visibleByRole(page, 'heading', 'For your 2019 Honda Civic 2.0L 4 cyl')).toBeVisible();
});

test('an old product address still works, and an unknown one shows an alert and the shop', async ({
  page,
}) => {
  await page.goto('/old/p/pads/97392634_0_0');
  await expect(visibleByRole(page, 'heading', pads)).toBeVisible();

  await page.goto('/auto-parts/p/nothing/1_0_0');
  await expect(alert(page)).toContainText('Sorry, could not find the product you are looking for.');
  await press(alert(page).getByRole('button', { name: 'OK', exact: true }));
  await expect(visibleByRole(page, 'heading', 'Shop by Category')).toBeVisible();
});
