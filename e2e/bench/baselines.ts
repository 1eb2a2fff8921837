/*
 * Defines what React Native alone needs for a start, a press, a shelf and scrolling, as a
 * comparison for the app's measurements. The start is timed from loading, while the others first
 * wait in `prepare` and measure only what follows.
 */
import { press, scroll, waitUntilVisible, type Measurement } from './measurement';

declare const showTiles: (kind: string) => void;

const text = { selector: '#root [dir]', text: 'Baseline' };
/**
 * Shared by the shelf and the scrolling, which use the same page and name.
 */
const shelfPage = { entry: 'shelfTiles.tsx', name: 'a baseline shelf' };

/** Baselines: the same with React Native alone. Measurements refer to them as `baseline`. */
export const baselineStart: Measurement = {
  name: 'the start of a baseline page',
  entry: 'baselinePage.tsx',
  measure: (page) => waitUntilVisible(page, text),
};

export const baselinePress: Measurement = {
  name: 'a press on a baseline page',
  entry: 'baselinePage.tsx',
  prepare: (page) => page.getByText('Baseline').waitFor(),
  measure: async (page) => {
    const { pressedAt, answeredAt } = await press(page, text, { ...text, text: 'Pressed' });
    return answeredAt - pressedAt;
  },
};

/** Renders products from memory. Measures until the first tile has its picture. */
export const baselineShelf: Measurement = {
  ...shelfPage,
  // The page's script defines `showTiles`, so calling it before it exists would throw.
  prepare: (page) => page.waitForFunction(() => 'showTiles' in globalThis),
  measure: async (page) => {
    const start = await page.evaluate(() => {
      showTiles('plain');
      return performance.now();
    });
    // Subtracts the page's own clock reading, which leaves the time from the call to the first
    // picture.
    return (
      (await waitUntilVisible(page, {
        selector: '[data-testid="shelf-list"] div:has(> [style*="image/6"])',
      })) - start
    );
  },
};

export const baselineScroll = (frames: number): Measurement => ({
  ...shelfPage,
  prepare: async (page) => {
    await page.waitForFunction(() => 'showTiles' in globalThis);
    // Draws the tiles before the measurement, so that only the scrolling over `frames` counts.
    await page.evaluate(() => showTiles('plain'));
    await page.getByRole('button').first().waitFor();
  },
  measure: (page) => scroll(page, { selector: '[data-testid="shelf-list"] [role="button"]' }, frames),
});
