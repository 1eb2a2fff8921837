import { see, type Measurement } from '../measurement';

declare const showTiles: (kind: string) => void;

export const measurement: Measurement = {
  name: 'A shelf: plain tiles, drawn from memory, until the first has its picture',
  entry: 'shelfTiles.tsx',
  prepare: (page) => page.waitForFunction(() => 'showTiles' in globalThis),
  measure: async (page) => {
    const start = await page.evaluate(() => {
      showTiles('plain');
      return performance.now();
    });
    return (
      (await see(page, { selector: '[data-testid="shelf-list"] div:has(> [style*="image/6"])' })) - start
    );
  },
};
