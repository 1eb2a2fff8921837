import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser';

const isCI = !!process.env.CI;
/**
 * In milliseconds. Most elements appear within three seconds, even on a busy machine. The local value is lower,
 * because a developer waits for the result.
 */
const elementTimeout = isCI ? 30_000 : 10_000;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.journey.ts',
  outputDir: 'test-results',
  fullyParallel: true,
  // Long journeys take their time on a busy machine.
  timeout: 90_000,
  expect: { timeout: elementTimeout, toPass: { timeout: elementTimeout } },
  // A test that passes at the second attempt is reported as flaky.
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
        // Blocks all requests to other machines, and all DNS lookups.
        '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost',
        // Without these, each page starts two hidden ones for the address bar, which use a whole core for seconds.
        '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,HttpsUpgrades,PaintHolding,OptimizationHints',
      ],
    },
  },
});
