import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { upcOf } from '../backend/world/catalogue/products';
import { showToCamera } from './cameraPicture';
import { expect, test as base } from './fixtures';
import { button, openTab, seen } from './find';
import { press } from './press';

const test = base.extend<object, { film: string }>({
  film: [
    // oxlint-disable-next-line no-empty-pattern -- the runner reads this pattern
    async ({}, provide, { workerIndex }) =>
      provide(join(tmpdir(), `camera-${process.pid}-${workerIndex}.y4m`)),
    { scope: 'worker' },
  ],
  // What the browser's camera sees.
  launchOptions: [
    async ({ launchOptions, film }, provide) => {
      const camera = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`];
      await provide({ ...launchOptions, args: [...launchOptions.args!, ...camera] });
    },
    { scope: 'worker' },
  ],
  permissions: ['camera'],
});

const openVinScan = async (page: Page) => {
  await openTab(page, 'Vehicle');
  await press(page.getByRole('button', { name: /^add (new )?vehicle$/i }));
  await press(page.getByRole('button', { name: /Scan/ }));
};

const sku = '97392634';
const jetta = '3VWBGAFX8DK000001'; // three engines of one size

test('the barcode on a box leads to the page of the part', async ({ page, film, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await showToCamera(film, 'UPCA', upcOf({ sku }));
  await openTab(page, 'Shop');
  await press(page.getByTestId('scan-button-container').filter({ visible: true }));
  await expect(seen(page, `SKU #${sku}`)).toBeVisible({ timeout: 20_000 });
});

for (const useACESEndpoints of [true, false])
  test(`a scanned VIN adds the vehicle that the customer chooses, and none without, flag ${useACESEndpoints}`, async ({
    page,
    film,
    shop,
  }) => {
    shop.situation('guest with a vehicle and a store');
    shop.backEnd.set({ flags: { useACESEndpoints } });
    await showToCamera(film, 'Code39', jetta);
    await openVinScan(page);
    const matches = page.getByRole('button', { name: /Volkswagen Jetta 2/ });
    await expect(matches).toHaveCount(3, { timeout: 20_000 });
    await page.goBack();
    await expect(matches).toHaveCount(0);
    await press(button(page, 'Close'));
    await page.goBack();
    await expect(page.getByRole('heading', { name: 'Honda Civic' })).toBeVisible();

    await openVinScan(page);
    await press(matches.nth(1));
    await expect(page.getByRole('heading', { name: 'Volkswagen Jetta' })).toBeVisible();
    expect(shop.events('Tealium.trackEvent').filter(([name]) => name === 'add_vehicle')).toHaveLength(1);
  });

test('what is no product and no VIN is told, once', async ({ page, film }) => {
  await showToCamera(film, 'QRCode', 'https://www.kestrova.example');
  await openVinScan(page);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Please try scanning a VIN barcode.', { timeout: 20_000 });
  await press(alert.getByRole('button', { name: 'OK', exact: true }));
  await page.waitForTimeout(2000);
  await expect(alert).toBeHidden();
});

test('without a camera there is a way to type', async ({ page }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('In use', 'NotReadableError');
    };
  });
  await openTab(page, 'Shop');
  await press(page.getByTestId('scan-button-container').filter({ visible: true }));
  await press(button(page, 'TYPE TO SEARCH'));
  await expect(page.getByRole('textbox', { name: 'Text input field' })).toBeFocused();
});
