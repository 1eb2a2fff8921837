import type { Page } from '@playwright/test';
import { control, type Measurement } from '../measurement';

/** Buys something, from the start of the app to the confirmation, as fast as the screens allow. */
async function buy(page: Page, delayMs: number) {
  await control(page, 'situation', { name: 'member who only has to pay' });
  await control(page, 'replies', { path: '/ecomm', delayMs });
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

  const start = Date.now();
  await page.reload({ waitUntil: 'commit' });
  await press('Shop');
  await press(/^Cart, /);
  await press('Checkout');
  await page.getByLabel('Card Number').click();
  await page.keyboard.type('4111111111111111999123');
  await press('Complete Purchase');
  await page.getByText('Thank you for your order!').waitFor();
  return Date.now() - start;
}

/** Without network delays, the remaining time is spent by the app. */
export const measurement: Measurement = {
  name: 'From the start to a paid order',
  prepare: async () => {},
  measure: async (page) => {
    const times = {
      'with a network of 100 ms': await buy(page, 100),
      'without a network': await buy(page, 0),
    };
    await control(page, 'situation', { name: 'guest' });
    return times;
  },
};
