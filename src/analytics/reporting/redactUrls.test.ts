/*
 * Sends a link with secrets through screen views, events and errors, and reads what arrived at the
 * test shop's back end. The second test checks the pattern itself on plain text.
 */
import { createNotFoundScreenInfo } from '../screens/screenInfos';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { startTestShop, until } from '@/core/http/testShop';
import { redactUrls } from './redactUrls';
import { notifyAboutError } from './notifyAboutError';
import { trackEvent } from './trackEvent';

test('no report contains the token in the link of an e-mail', async () => {
  const { backEnd } = await startTestShop();
  const page = 'https://www.kestrova.example/reset-password';
  // The secret is in both the query and the fragment, so removing just one of them would fail the
  // test.
  const link = `${page}?token=secret&email=dana%40x.example#secret`;
  const reported = (operation: string) => backEnd.events().filter((event) => event.operation === operation);

  await trackScreen(createNotFoundScreenInfo(link));
  trackEvent('Close(X) Interaction');
  notifyAboutError(new Error(`No page ${link}`), { linkTo: link });
  notifyAboutError('trackShopAnalyticsByRoute', {
    state: { routes: [{ path: '/reset-password?token=secret' }] },
  });
  // Errors reach Dynatrace only after an awaited consent check, so the events can't be read at
  // once. Only the Error has a stack; the string goes to `reportError` instead.
  await until(() => reported('reportErrorStacktrace').length > 0);
  await backEnd.stop();

  expect(reported('trackView')[0]?.args[1]).toMatchObject({ pageName: `app:unsupported_deep_link:${page}` });
  expect(reported('trackEvent')).toHaveLength(3);
  expect(reported('trackError')[0]?.args).toEqual([`No page ${page}`, { linkTo: page }]);
  expect(JSON.stringify(backEnd.events())).not.toMatch(/secret|dana/);
});

test.each([
  ['{"url":"http://x.example/a?b=1","n":2}', '{"url":"http://x.example/a","n":2}'],
  ['Open 24/7? Lug nuts 5/8#10', 'Open 24/7? Lug nuts 5/8#10'],
])('%s is reported as %s', (text, reported) => {
  // The match ends at a quote, which keeps the JSON intact. In "24/7?" and "5/8#10" a digit
  // precedes the slash, so neither is taken for a path.
  expect(redactUrls(text)).toBe(reported);
});
