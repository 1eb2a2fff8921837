/*
 * Checks how a render report becomes an App Center event, with a spy on the module that receives
 * it. The expected times are strings, also where a time is missing.
 */
import { AppCenterModule } from '@/platform/vendors/appCenter';
import { reportPerformance } from './performance';

const track = jest.spyOn(AppCenterModule, 'trackEvent');

// 1234 / 50 is 24.68, which rounds to 25 steps or 1250; 725 / 50 is 14.5, which rounds up to 750.
test.each([
  [{ timeToRenderMillis: 1234, interactive: true }, '1250', 'undefined', 'false'],
  [{ timeToRenderMillis: 20, timeToBootJsMillis: 725, interactive: false }, '0', '750', 'true'],
])(
  'the times of %j are rounded to 50 milliseconds',
  (report, msToInteraction, msToBootJS, didShowLoadingScreen) => {
    reportPerformance({ destinationScreen: 'Home', ...report });
    expect(track).toHaveBeenLastCalledWith('performance-report-PROD', {
      msToInteraction,
      msToBootJS,
      destinationScreen: 'Home',
      didShowLoadingScreen,
      msToInteractionDetailed: `ms: ${msToInteraction} interactive: ${report.interactive}`,
    });
  },
);

test('a report without times is not sent', () => {
  // The spy still holds the calls of the cases above, which would fail the check below.
  track.mockClear();
  reportPerformance({ destinationScreen: 'Home', timeToRenderMillis: 0, interactive: true });
  expect(track).not.toHaveBeenCalled();
});
