/*
 * Checks Home for guests and members: where its buttons lead, which events they track, and how it
 * loads with slow, failing or stored content. Prepared replies delay or break single paths of the
 * simulated back end, and reloading the page stands for the next start. The tests about failures
 * count the content requests first, because Home must be judged after the last attempt and not
 * during it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, heading, visibleText } from './find';
import { press } from './press';

/** Pulls the page down to refresh it. */
async function pullToRefresh(page: Page) {
  // A drag needs raw touch events, which are sent over the DevTools protocol. Such a session
  // exists only in Chromium.
  const touch = await page.context().newCDPSession(page);
  // Without y the list of touch points is empty, as the protocol demands for touchEnd.
  const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await move('touchStart', 300);
  // The finger moves from 300 to 560, 260 pixels down, in several steps like a real drag.
  for (const y of [320, 400, 480, 560]) await move('touchMove', y);
  await move('touchEnd');
  await touch.detach();
}

test('a new guest is asked for a vehicle, a store and an account', async ({ page, shop }) => {
  await page.goto('/');
  await press(button(page, 'ADD VEHICLE'));
  await expect(page.getByText('Please select an option below')).toBeVisible();
  await page.goBack();
  await press(button(page, 'Select a store'));
  await expect(page.getByRole('button', { name: 'Use My Location' })).toBeVisible();
  await page.goBack();
  await press(button(page, 'Sign in or create account'));
  await expect(page.getByLabel('Email Address or Username')).toBeVisible();
  // Other events may lie between these, and their order is free. The check doesn't poll, so it
  // comes after the last screen has appeared.
  expect(shop.events('Tealium.trackEvent')).toEqual(
    expect.arrayContaining([
      [
        'home_add_vehicle_click',
        expect.objectContaining({ customLinkName: 'home: Add Vehicle button click' }),
      ],
      ['Home Screen Clicks', expect.objectContaining({ Home_Screen_Clicks: 'Store Search' })],
      ['Home Screen Clicks', expect.objectContaining({ Home_Screen_Clicks: 'Sign In' })],
    ]),
  );
});

test('a member sees their store, deselects the vehicle and opens the rewards', async ({ page, shop }) => {
  shop.situation('member with a vehicle and a store');
  await page.goto('/');
  await expect(page.getByText('7310 DODGE ST', { exact: true })).toBeVisible();

  const withoutVehicle = button(page, 'Shop Without Vehicle');
  // Only the first attempt fails. It has to show an alert and leave the button usable, so that the
  // second press succeeds.
  shop.reply({ path: '/ecomm/b2c/*/defaultVehicle', status: 500, times: 1 });
  await press(withoutVehicle);
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'OK', exact: true }));
  await press(withoutVehicle);
  await expect(page.getByText('No Vehicle Selected')).toBeVisible();

  await press(page.getByRole('button', { name: /^Welcome Marcus\. Current Kestrova Rewards Balance is \$/ }));
  await expect(heading(page, 'Kestrova Rewards').first()).toBeVisible();
  await page.goBack();
  // The middle of the greeting is left open, so the test does not depend on its wording at a given
  // hour.
  await expect(page.getByRole('heading', { name: /^Good .*, Marcus$/ })).toBeVisible();
});

test('the layout of Home does not shift while it loads, even with slow answers', async ({ page, shop }) => {
  // The script runs before the scripts of the page and again on each load, so the reload below
  // starts with an empty list.
  await page.addInitScript(() => {
    const layoutShifts: number[] = [];
    Object.assign(window, { layoutShifts });
    new PerformanceObserver((list) => {
      for (const shift of list.getEntries() as (PerformanceEntry & { value: number })[])
        layoutShifts.push(shift.value);
    }).observe({ type: 'layout-shift', buffered: true });
  });
  /** A font that loads late shifts the layout by less than 0.001. */
  const expectNoLayoutShift = async () => {
    const layoutShifts = await page.evaluate(
      () => (window as unknown as { layoutShifts: number[] }).layoutShifts,
    );
    // The largest single shift counts, not the sum: 0.0008 and 0.009 pass, one of 0.02 fails.
    // Without any shift the value is 0.
    expect(Math.max(0, ...layoutShifts)).toBeLessThan(0.01);
  };

  shop.situation('member with a vehicle and a store');
  // The content arrives 1.5 seconds late, so a Home that reserved no space for it would shift
  // then.
  shop.reply({ path: '/v3/content_types', delayMs: 1500 });
  await page.goto('/');
  const offer = page.getByRole('button', { name: 'Batteries for cold mornings' });
  await expect(offer).toBeAttached({ timeout: 20_000 });
  await expect(page.getByText('7310 DODGE ST', { exact: true })).toBeVisible();
  await expectNoLayoutShift();

  await page.reload();
  await expect(page.getByRole('button', { name: /^Welcome Marcus\. Current/ })).toBeVisible({
    timeout: 20_000,
  });
  await expectNoLayoutShift();
});

test('an offer opens its shelf, and the next start shows Home from the cache', async ({ page, shop }) => {
  await page.goto('/');
  const offer = page.getByRole('button', { name: 'Batteries for cold mornings' });
  await press(offer);
  await expect(visibleText(page, /^Ironvolt/)).toBeVisible();
  await expect(visibleText(page, 'Free Next Day delivery over $35')).toBeVisible();
  expect(shop.events('Tealium.trackEvent')).toContainEqual([
    'Home Screen Clicks',
    expect.objectContaining({ Home_Screen_Clicks: 'Targeter Carousel' }),
  ]);

  // The answer is held back for a minute, so an offer that appears soon after the reload comes
  // from the cache.
  shop.reply({ path: '/v3/content_types', delayMs: 60_000 });
  await page.reload();
  await expect(offer).toBeAttached();

  // This removes the long delay and sets the count to zero, so the two requests expected below
  // both belong to the next load.
  shop.backEnd.clearReplies();
  shop.backEnd.clearRequests();
  shop.reply({ path: '/v3/content_types', status: 500 });
  await page.reload();
  await expect
    .poll(() => shop.requests('/v3/content_types/homepage_app').length, { timeout: 20_000 })
    .toBe(2);
  // The offer may be there already, and the check below would pass at once. The pause gives the
  // app time to handle the last failure, which must not remove the offer.
  await page.waitForTimeout(500);
  await expect(offer).toBeAttached();
});

test('without the content service, Home is complete, and pulling it down reloads the content', async ({
  page,
  shop,
}) => {
  shop.reply({ path: '/v3/content_types', status: 500 });
  shop.reply({ path: '/external/product-discovery/browse-search/v1/navigation-menus', status: 500 });
  await page.goto('/');
  await expect(button(page, 'Engine Oil')).toBeVisible();
  const countRequests = () => shop.requests('/v3/content_types/homepage_app').length;
  // Both attempts have to be over before the replies are cleared. Otherwise the second one could
  // succeed, and the content would appear without the pull.
  await expect.poll(countRequests, { timeout: 20_000 }).toBe(2);

  shop.backEnd.clearReplies();
  await pullToRefresh(page);
  await expect(button(page, 'Headlight Bulbs')).toBeVisible();
  await press(button(page, 'Wiper Blades'));
  await expect(visibleText(page, /^Clearlane/)).toBeVisible();
});
