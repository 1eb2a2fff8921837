/*
 * Measures small pages without the app's own code: their start, a press, a shelf and scrolling.
 * Where there is a `prepare`, it waits until the page is ready, which keeps loading out of the
 * result. The start has none, because loading is what it measures.
 */
import { press, scroll, see, type Measurement } from './measurement';

declare const showTiles: (kind: string) => void;

const text = { selector: '#root [dir]', text: 'Bare' };
const isBuilt = { entry: 'shelfTiles.tsx', name: 'a bare shelf' };

/** What the framework alone takes for the same: the bare twins that measurements name. */
export const bareStart: Measurement = {
  name: 'the start of a bare page',
  entry: 'barePage.tsx',
  measure: (page) => see(page, text),
};

export const barePress: Measurement = {
  name: 'a press on a bare page',
  entry: 'barePage.tsx',
  prepare: (page) => page.getByText('Bare').waitFor(),
  measure: async (page) => {
    const { pressedAt, answeredAt } = await press(page, text, { ...text, text: 'Pressed' });
    // Both times come from the same press, so the page's loading time cancels out.
    return answeredAt - pressedAt;
  },
};

/** Drawn from memory, until the first tile has its picture. */
export const bareShelf: Measurement = {
  ...isBuilt,
  prepare: (page) => page.waitForFunction(() => 'showTiles' in globalThis),
  measure: async (page) => {
    // Reads the clock inside the page, since the time from `see` can only be compared with that
    // one.
    const start = await page.evaluate(() => {
      showTiles('plain');
      return performance.now();
    });
    return (
      (await see(page, { selector: '[data-testid="shelf-list"] div:has(> [style*="image/6"])' })) - start
    );
  },
};

export const bareScroll = (frames: number): Measurement => ({
  ...isBuilt,
  prepare: async (page) => {
    await page.waitForFunction(() => 'showTiles' in globalThis);
    await page.evaluate(() => showTiles('plain'));
    // Scrolling needs tiles, so drawing them belongs to the preparation.
    await page.getByRole('button').first().waitFor();
  },
  measure: (page) => scroll(page, { selector: '[data-testid="shelf-list"] [role="button"]' }, frames),
});
