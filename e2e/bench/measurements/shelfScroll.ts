import type { Page } from '@playwright/test';
import { waitUntilVisible, flingList, type Measurement } from '../measurement';

declare const showTiles: (kind: string) => void;

/** Passes 500 tiles in half a minute. */
const POINTS_A_FRAME = 120;
const FRAMES = 240;

async function flingTiles(page: Page, kind: string) {
  await page.evaluate((tileKind) => showTiles(tileKind), kind);
  await waitUntilVisible(page, { selector: '[data-testid="shelf-list"] [role="button"]' });
  await page.waitForTimeout(1000);
  const result = await flingList(page, { selector: '[data-testid="shelf-list"]' }, FRAMES, POINTS_A_FRAME);
  await page.evaluate((tileKind) => showTiles(tileKind), 'none');
  return result;
}

export const measurement: Measurement = {
  name: 'Throwing a shelf of 500 tiles,',
  entry: 'shelfTiles.tsx',
  prepare: (page) => page.waitForFunction(() => 'showTiles' in globalThis),
  measure: async (page) => {
    const plainTiles = await flingTiles(page, 'plain');
    const shop = await flingTiles(page, 'shop');
    return {
      'late frames in %': { shop: shop.late, baseline: plainTiles.late },
      'longest blank': { shop: shop.longestBlank, baseline: plainTiles.longestBlank },
    };
  },
};
