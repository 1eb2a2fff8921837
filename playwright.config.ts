import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  // Long walks on a busy machine: time is no finding of theirs, and what passes later is reported as flaky.
  timeout: 90_000,
  // The first look at a page waits for the start of the shop.
  expect: { timeout: 15_000 },
  retries: 1,
  forbidOnly: !!process.env.CI,
  reporter: process.env.CI ? 'list' : [['list'], ['html', { open: 'never' }]],
  use: {
    viewport: { width: 412, height: 915 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'America/Los_Angeles',
    trace: 'retain-on-failure',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findBrowser(),
      args: [
        // Nothing but this machine can be reached, and nothing is looked up.
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost',
        // Each page otherwise starts two hidden ones for the address bar, which take a core for seconds.
        '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,HttpsUpgrades,PaintHolding,OptimizationHints',
      ],
    },
  },
});
