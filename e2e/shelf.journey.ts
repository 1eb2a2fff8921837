import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { visibleByRole, openTab } from './find';
import { press } from './press';

const openShelf = async (page: Page) => {
  await openTab(page, 'Shop');
  await press(visibleByRole(page, 'button', 'Brake Pads'));
};
const tiles = (page: Page) => page.getByTestId('shelf-list').getByTestId('shelf-vehicle-fitment');
const products = (page: Page) => page.getByTestId('shelf-list').getByRole('link', { name: /Brake Pads/ });

const findVisibleProducts = (page: Page) =>
  products(page).evaluateAll((links) =>
    links
      .map((link) => ({ name: link.textContent, top: Math.round(link.getBoundingClientRect().top) }))
      .filter(({ top }) => top > 250 && top < 800),
  );

/** Swipes up the screen. */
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
  test(`a customer opens a part that fits from a category, flag ${useACESEndpoints}`, async ({
    page,
    shop,
  }) => {
    shop.situation('member with a vehicle and a store');
    shop.backEnd.set({ flags: { useACESEndpoints }, config });
    await openTab(page, 'Shop');
    for (const name of ['Auto Parts', 'Brakes', 'Brake Pads']) {
      shop.backEnd.clearRequests();
      await press(visibleByRole(page, 'button', `${name} category`));
    }
    await expect(tiles(page).first()).toContainText('Fits your 2019 Honda Civic');
    const cart = page.getByRole('button', { name: /^Add to cart/ }).first();
    await expect(cart).toBeVisible();
    expect(shop.requests('/sku/details/').length > 0).toBe(!useACESEndpoints);

    await press(products(page).first());
    await expect(visibleByRole(page, 'button', 'Go back')).toBeVisible();
    const views = () => shop.events('Tealium.trackView').map(([name]) => name);
    expect(views()).toContain('ShelfScreen');
  });

test('going back from a part keeps the place in a long shelf', async ({ page, shop }) => {
  await openShelf(page);
  await expect(products(page).first()).toBeVisible();
  for (let swipes = 0; swipes < 5; swipes++) await swipe(page, 1500);
  await expect.poll(() => shop.requests('/product-shelves').at(-1)!.query.pageNumber).toBe('3');
  await expect.poll(async () => (await findVisibleProducts(page)).length).toBeGreaterThan(0);

  const [part] = await findVisibleProducts(page);
  const before = await findVisibleProducts(page);
  await page.touchscreen.tap(200, part!.top + 10);
  await expect(page.getByTestId('shelf-list')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('shelf-list')).toBeVisible();
  await expect.poll(() => findVisibleProducts(page)).toEqual(before);
});

test('a shelf that was still scrolling when a part was opened is not blank on return', async ({ page }) => {
  await openShelf(page);
  await expect(products(page).first()).toBeVisible();
  for (let swipes = 0; swipes < 3; swipes++) await swipe(page, 1500);
  await expect.poll(async () => (await findVisibleProducts(page)).length).toBeGreaterThan(0);
  const [part] = await findVisibleProducts(page);
  await page.touchscreen.tap(200, part!.top + 10);
  const list = page.getByTestId('shelf-list');
  await expect(list).toBeHidden();
  await list.dispatchEvent('scroll'); // a busy browser sends the last event late
  await page.goBack();
  await expect.poll(() => findVisibleProducts(page)).not.toEqual([]);
});

test('the filters scroll away with the shelf, and are back after a jump to its top', async ({ page }) => {
  await openShelf(page);
  await expect(products(page).first()).toBeVisible();
  const getTop = async () => (await visibleByRole(page, 'button', 'Filter').boundingBox())!.y;
  const top = await getTop();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 600);
  await expect.poll(getTop).toBeLessThan(top);
  await page.mouse.wheel(0, -900);
  await expect.poll(getTop).toBe(top);
});

test('a shelf reloads for another vehicle and keeps its filters', async ({ page, shop }) => {
  shop.situation('member with many vehicles');
  await openShelf(page);
  await expect(tiles(page).first()).toContainText('Ford F-150');
  await press(visibleByRole(page, 'button', 'In Stock at My Store'));
  const last = () => shop.requests('/product-shelves').at(-1)!.query;
  await expect(visibleByRole(page, 'button', 'In Stock at My Store, selected')).toBeVisible();
  expect(last().filters).toBe('In Stock at My Store');

  // The parts of the old vehicle disappear before the new ones have loaded.
  shop.reply({ path: '*/product-shelves', delayMs: 1500, times: 1 });
  const getTop = async () => (await visibleByRole(page, 'link', 'Change').first().boundingBox())!.y;
  const top = await getTop();
  await swipe(page, 400);
  await expect.poll(getTop).toBeLessThan(top);
  // Not the last one: when it scrolls into view, more tiles are rendered below it.
  await press(visibleByRole(page, 'button', 'Fits your 2015 Ford F-150 XLT 5.0L V8').nth(1));
  await press(page.getByRole('button', { name: '2012 Jeep Wrangler' }).first());
  await expect(page.getByTestId('shelf-screen')).toContainText('Jeep Wrangler');
  await expect(products(page)).toHaveCount(0);
  await expect(tiles(page).first()).toContainText('Fits your 2012 Jeep Wrangler');
  await expect.poll(getTop).toBe(top);
  expect(last().filters).toBe('In Stock at My Store');
});

test('a list, a page or a price that fails to load can be retried', async ({ page, shop }) => {
  shop.reply({ path: '*/product-shelves', status: 500, times: 1 });
  await openShelf(page);
  await press(visibleByRole(page, 'button', 'Refresh'));
  await expect(products(page).first()).toBeVisible();

  shop.reply({ path: '*/product-shelves', status: 500 });
  for (let swipes = 0; swipes < 5; swipes++) await swipe(page, 1500);
  await expect(page.getByText("We couldn't load more parts.")).toBeInViewport();
  shop.backEnd.clearReplies();
  await press(visibleByRole(page, 'link', 'Try again'));
  await expect(page.getByText("We couldn't load more parts.")).toHaveCount(0);
  await swipe(page, 1500);
  await expect(products(page).filter({ visible: true }).first()).toBeVisible();
  await swipe(page, -300); // brings the filters back

  shop.reply({ path: '*/price-availability', status: 500 });
  await press(visibleByRole(page, 'button', 'On Sale'));
  await expect(page.getByText("We couldn't load price and availability.").first()).toBeVisible();
  shop.backEnd.clearReplies();
  await press(visibleByRole(page, 'link', 'Try again').first());
  await expect(page.getByText("We couldn't load price and availability.")).toHaveCount(0);
});

test('a shelf that was opened without a network loads once the network is back', async ({
  page,
  context,
  shop,
}) => {
  shop.situation('guest with a vehicle and a store');
  await openTab(page, 'Shop');
  const brakePads = visibleByRole(page, 'button', 'Brake Pads');
  await expect(brakePads).toBeVisible();
  await context.setOffline(true);
  await press(brakePads);
  await expect(visibleByRole(page, 'button', 'Refresh')).toBeVisible();
  await context.setOffline(false);
  await expect(products(page).first()).toBeVisible();
});
