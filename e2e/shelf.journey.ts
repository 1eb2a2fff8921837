import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { named, openTab } from './find';
import { press } from './press';

const openShelf = async (page: Page) => {
  await openTab(page, 'Shop');
  await press(named(page, 'button', 'Brake Pads'));
};
const tiles = (page: Page) => page.getByTestId('shelf-list').getByTestId('shelf-vehicle-fitment');
const products = (page: Page) => page.getByTestId('shelf-list').getByRole('link', { name: /Brake Pads/ });

const findInSight = (page: Page) =>
  products(page).evaluateAll((links) =>
    links
      .map((link) => ({ name: link.textContent, top: Math.round(link.getBoundingClientRect().top) }))
      .filter(({ top }) => top > 250 && top < 800),
  );

/** Up the screen with a finger. */
async function swipe(page: Page, distance: number) {
  const touch = await page.context().newCDPSession(page);
  const from = { x: 300, y: 700 };
  await touch.send('Input.synthesizeScrollGesture', { ...from, yDistance: -distance, speed: 4000 });
  await touch.detach();
}

const modes = [
  { useACESEndpoints: true, SEPARATE_SKU_DETAILS_MIN_VERSION: '24.4' },
  { useACESEndpoints: false, SEPARATE_SKU_DETAILS_MIN_VERSION: 'false' },
];
for (const { useACESEndpoints, ...config } of modes)
  test(`from a category to a part that fits, flag ${useACESEndpoints}`, async ({ page, shop }) => {
    shop.situation('member with a vehicle and a store');
    shop.backEnd.set({ flags: { useACESEndpoints }, config });
    await openTab(page, 'Shop');
    for (const name of ['Auto Parts', 'Brakes', 'Brake Pads']) {
      shop.backEnd.clearRequests();
      await press(named(page, 'button', `${name} category`));
    }
    await expect(tiles(page).first()).toContainText('Fits your 2019 Honda Civic');
    const cart = page.getByRole('button', { name: /^Add to cart/ }).first();
    await expect(cart).toBeVisible();
    expect(shop.requests('/sku/details/').length > 0).toBe(!useACESEndpoints);

    await press(products(page).first());
    await expect(named(page, 'button', 'Go back')).toBeVisible();
    const views = () => shop.events('Tealium.trackView').map(([name]) => name);
    expect(views()).toContain('ShelfScreen');
  });

test('who pages on and looks at a part comes back to the same place', async ({ page, shop }) => {
  await openShelf(page);
  await expect(products(page).first()).toBeVisible();
  for (let swipes = 0; swipes < 5; swipes++) await swipe(page, 1500);
  await expect.poll(() => shop.requests('/product-shelves').at(-1)!.query.pageNumber).toBe('3');
  await expect.poll(async () => (await findInSight(page)).length).toBeGreaterThan(0);

  const [part] = await findInSight(page);
  const before = await findInSight(page);
  await page.touchscreen.tap(200, part!.top + 10);
  await expect(page.getByTestId('shelf-list')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('shelf-list')).toBeVisible();
  await expect.poll(() => findInSight(page)).toEqual(before);
});

test('a shelf that still glides as a part is opened is there when the customer comes back', async ({
  page,
}) => {
  await openShelf(page);
  await expect(products(page).first()).toBeVisible();
  for (let swipes = 0; swipes < 3; swipes++) await swipe(page, 1500);
  await expect.poll(async () => (await findInSight(page)).length).toBeGreaterThan(0);
  const [part] = await findInSight(page);
  await page.touchscreen.tap(200, part!.top + 10);
  const list = page.getByTestId('shelf-list');
  await expect(list).toBeHidden();
  await list.dispatchEvent('scroll'); // a busy browser tells of the last one late
  await page.goBack();
  await expect.poll(() => findInSight(page)).not.toEqual([]);
});

test('the filters slide away with the shelf, and are back at its top after a single leap', async ({
  page,
}) => {
  await openShelf(page);
  await expect(products(page).first()).toBeVisible();
  const getTop = async () => (await named(page, 'button', 'Filter').boundingBox())!.y;
  const top = await getTop();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 600);
  await expect.poll(getTop).toBeLessThan(top);
  await page.mouse.wheel(0, -900);
  await expect.poll(getTop).toBe(top);
});

test('the shelf follows another vehicle, with its filters', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openShelf(page);
  await expect(tiles(page).first()).toContainText('Ford F-150');
  await press(named(page, 'button', 'In Stock at My Store'));
  const last = () => shop.requests('/product-shelves').at(-1)!.query;
  await expect(named(page, 'button', 'In Stock at My Store, selected')).toBeVisible();
  expect(last().filters).toBe('In Stock at My Store');

  // The former vehicle's parts are gone before the new ones have come.
  shop.reply({ path: '*/product-shelves', delayMs: 1500, times: 1 });
  const getTop = async () => (await named(page, 'link', 'Change').first().boundingBox())!.y;
  const top = await getTop();
  await swipe(page, 400);
  await expect.poll(getTop).toBeLessThan(top);
  // Not the last one: while it comes into sight, others are drawn below it.
  await press(named(page, 'button', 'Fits your 2015 Ford F-150 XLT 5.0L V8').nth(1));
  await press(page.getByRole('button', { name: '2012 Jeep Wrangler' }).first());
  await expect(page.getByTestId('shelf-screen')).toContainText('Jeep Wrangler');
  await expect(products(page)).toHaveCount(0);
  await expect(tiles(page).first()).toContainText('Fits your 2012 Jeep Wrangler');
  await expect.poll(getTop).toBe(top);
  expect(last().filters).toBe('In Stock at My Store');
});

test('what fails is said, and can be tried again', async ({ page, shop }) => {
  shop.reply({ path: '*/product-shelves', status: 500, times: 1 });
  await openShelf(page);
  await press(named(page, 'button', 'Refresh'));
  await expect(products(page).first()).toBeVisible();

  shop.reply({ path: '*/product-shelves', status: 500 });
  for (let swipes = 0; swipes < 5; swipes++) await swipe(page, 1500);
  await expect(page.getByText("We couldn't load more parts.")).toBeInViewport();
  shop.backEnd.clearReplies();
  await press(named(page, 'link', 'Try again'));
  await expect(page.getByText("We couldn't load more parts.")).toHaveCount(0);
  await swipe(page, 1500);
  await expect(products(page).filter({ visible: true }).first()).toBeVisible();
  await swipe(page, -300); // brings the filters back

  shop.reply({ path: '*/price-availability', status: 500 });
  await press(named(page, 'button', 'On Sale'));
  await expect(page.getByText("We couldn't load price and availability.").first()).toBeVisible();
  shop.backEnd.clearReplies();
  await press(named(page, 'link', 'Try again').first());
  await expect(page.getByText("We couldn't load price and availability.")).toHaveCount(0);
});

test('a shelf that was opened without a network is there once the network is', async ({
  page,
  context,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  const brakePads = named(page, 'button', 'Brake Pads');
  await expect(brakePads).toBeVisible();
  await context.setOffline(true);
  await press(brakePads);
  await expect(named(page, 'button', 'Refresh')).toBeVisible();
  await context.setOffline(false);
  await expect(products(page).first()).toBeVisible();
});
