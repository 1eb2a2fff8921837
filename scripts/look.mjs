// Takes a screenshot of a page at phone size: npm run look -- http://localhost:4000/ out.png [width] [full]
import { chromium } from '@playwright/test';
import { findBrowser } from './findBrowser.js';

const [url, file, width = '412', full] = process.argv.slice(2);
if (!url || !file) {
  console.error('Usage: npm run look -- <address> <file.png> [width] [full]');
  process.exit(1);
}
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({
  viewport: { width: Number(width), height: 915 },
  deviceScaleFactor: full ? 1 : 2,
  hasTouch: true,
  isMobile: true,
});
page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
page.on('pageerror', (error) => console.error(error));
// With `npm run dev`, the first page may take long, because it is built first.
await page.goto(url, { waitUntil: 'networkidle', timeout: 120_000 });
await page.waitForTimeout(2500);
if (full) {
  // The app scrolls inside the page, so the window must be as high as the longest scrolling element.
  const heights = await page.locator('div').evaluateAll((all) => all.map((element) => element.scrollHeight));
  await page.setViewportSize({ width: Number(width), height: Math.min(Math.max(915, ...heights), 16000) });
  await page.waitForTimeout(500);
}
await page.screenshot({ path: file });
await browser.close();
