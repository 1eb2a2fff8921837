import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { upcOf } from '../backend/world/catalogue/products';
import { showBarcodeToCamera } from './fakeCamera';
import { expect, test as base } from './fixtures';
import { button, openTab, visibleText } from './find';
import { press } from './press';

const test = base.extend<object, { cameraVideo: string }>({
  cameraVideo: [
    // oxlint-disable-next-line no-empty-pattern -- the runner reads this pattern
    async ({}, provide, { workerIndex }) =>
      provide(join(tmpdir(), `camera-${process.pid}-${workerIndex}.y4m`)),
    { scope: 'worker' },
  ],
  // The browser plays this video as its camera.
  launchOptions: [
    async ({ launchOptions, cameraVideo }, provide) => {
      const camera = [
        '--use-fake-device-for-media-stream',
        `--use-file-for-fake-video-capture=${cameraVideo}`,
      ];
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

test('scanning the barcode of a part opens its page', async ({ page, cameraVideo, shop }) => {
  shop.situation('guest with a vehicle and a store');
  await showBarcodeToCamera(cameraVideo, 'UPCA', upcOf({ sku }));
  await openTab(page, 'Shop');
  await press(page.getByTestId('scan-button-container').filter({ visible: true }));
  await expect(visibleText(page, `SKU #${sku}`)).toBeVisible({ timeout: 20_000 });
});

for (const useACESEndpoints of [true, false])
  test(`a scanned VIN adds a vehicle only after the customer has chosen a match, flag ${useACESEndpoints}`, async ({
    page,
    cameraVideo,
    shop,
  }) => {
    shop.situation('guest with a vehicle and a store');
    shop.backEnd.set({ flags: { useACESEndpoints } });
    await showBarcodeToCamera(cameraVideo, 'Code39', jetta);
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

test('an unknown barcode shows an alert only once', async ({ page, cameraVideo }) => {
  await showBarcodeToCamera(cameraVideo, 'QRCode', 'https://www.kestrova.example');
  await openVinScan(page);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Please try scanning a VIN barcode.', { timeout: 20_000 });
  await press(alert.getByRole('button', { name: 'OK', exact: true }));
  await page.waitForTimeout(2000);
  await expect(alert).toBeHidden();
});

test('without a camera, the customer can type the search', async ({ page }) => {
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
