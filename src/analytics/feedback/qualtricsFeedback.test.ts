/*
 * Runs QualtricsFeedback against a local back end that records each call to the feedback service,
 * and compares the recorded calls with the expected order. Many calls are sent without being
 * awaited, so the tests wait until enough have arrived before they compare. Timers are advanced by
 * hand, so the delayed checks need no real waiting.
 */
import { setCustomCookie } from '@/core/cookies/cookies';
import { until } from '@/core/http/testShop';
import { start } from '../../../backend/start';
import { QualtricsFeedback } from './qualtricsFeedback';
import { qualtricsProjectConfig } from './qualtricsProjectConfig';

const { interceptId, projectId } = qualtricsProjectConfig;

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
  globalThis.__ENVIRONMENT__ = backEnd.environment();
});
afterAll(() => backEnd.stop());
beforeEach(() => backEnd.situation('guest'));

/**
 * Flattens each recorded call into its name followed by its arguments, for example ['setString',
 * 'platform', 'android'].
 */
const calls = () => backEnd.events().map(({ operation, args }) => [operation, ...args]);
/**
 * Makes the service answer that a survey is due. Tests that don't call it expect no survey to be
 * displayed.
 */
const allPass = () =>
  backEnd.reply({ path: '/ask/Qualtrics/evaluateIntercept', body: { answer: { passed: true } } });

test('each launch is counted, and the surveys are checked later, one of them repeatedly', async () => {
  await setCustomCookie({ JSESSIONID: 'a1b2.web7' });
  await QualtricsFeedback.initializeQualtrics();
  await until(() => calls().length > 6);
  const session = expect.stringMatching(/^[0-9a-f]{64}$/);
  expect(calls()).toEqual([
    ['initializeProjectWithExtRefId', 'kestrova', projectId, ''],
    ['setString', 'platform', 'android'],
    ['setString', 'appOpenCount', '1'],
    ['setString', 'interceptDisplayed', 'false'],
    ['setString', 'sessionID', session],
    ['resetViewCounter'],
    ['resetTimer'],
  ]);

  // From here on the checks pass. The recorded calls are cleared first, so the counts below start
  // at zero.
  allPass();
  backEnd.clearRequests();
  // At 8 s the single check adds two calls. Another 23 s reach 31 s, the first repeated check,
  // which adds three and makes five. A further 31 s bring the second one, for eight in all.
  jest.advanceTimersByTime(8000);
  await until(() => calls().length > 1);
  jest.advanceTimersByTime(23_000);
  await until(() => calls().length > 4);
  jest.advanceTimersByTime(31_000);
  await until(() => calls().length > 7);
  const conditional = [
    ['evaluateIntercept', interceptId.conditionalAppReview],
    ['displayIntercept', interceptId.conditionalAppReview],
    ['setString', 'interceptDisplayed', 'true'],
  ];
  expect(calls()).toEqual([
    ['evaluateIntercept', interceptId.solicitAppReview],
    ['displayIntercept', interceptId.solicitAppReview],
    ...conditional,
    ...conditional,
  ]);

  // Stops the repeating check of the first launch, which would otherwise keep running beside that
  // of the second.
  jest.clearAllTimers();
  backEnd.clearRequests();
  await QualtricsFeedback.initializeQualtrics();
  await until(() => calls().length > 6);
  expect(calls()).toContainEqual(['setString', 'appOpenCount', '2']);
});

test('a survey shows only when it is due', async () => {
  // The answer is still negative here, so only the evaluation is recorded. The check after it
  // passes but displays nothing either, because it only asks.
  await QualtricsFeedback.evaluateAppReview();
  allPass();
  expect(await QualtricsFeedback.checkEmbeddedFeedbackLogic()).toBe(true);
  expect(calls()).toEqual([
    ['evaluateIntercept', interceptId.appReview],
    ['evaluateIntercept', interceptId.embeddedFeedback],
  ]);
});

test('the check after a purchase is marked as such', async () => {
  QualtricsFeedback.evaluatePostPurchaseAppReview();
  // The method returns before its calls have arrived. Their order matters: the evaluation must
  // fall between setting the mark and resetting it.
  await until(() => calls().length > 2);
  expect(calls()).toEqual([
    ['setString', 'postPurchase', 'true'],
    ['evaluateIntercept', interceptId.solicitAppReview],
    ['setString', 'postPurchase', 'false'],
  ]);
});
