import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser';

const isCI = !!process.env.CI;
/** In milliseconds. On a busy machine most elements come within three seconds, and a developer waits for the result. */
const elementTimeout = isCI ? 30_000 : 10_000;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  // A long journey takes its time on a busy machine.
  timeout: 90_000,
  expect: { timeout: elementTimeout, toPass: { timeout: elementTimeout } },
  // What passes at the second try is reported as flaky.
  retries: isCI ? 1 : 0,
  forbidOnly: isCI,
  reporter: isCI ? 'list' : [['list'], ['html', { open: 'never' }]],
  use: {
    actionTimeout: elementTimeout,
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
