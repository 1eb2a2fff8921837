/*
 * Drives the consent code through the real store and the consent alerts, and watches what reaches
 * the vendors through spies. The module-level spies and the store are shared by the tests, so
 * state set in one, such as `appsFlyerInitialized`, is still there in the next unless it is set
 * again. Stored consents under `C0002` stand for the customer's earlier decision.
 */
import { setAppState } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { createKeyValueStore } from '@/platform/key-value-store';
import { getCurrentAlert, pressAlertButton } from '@/platform/alert/alertQueue';
import { AppCenterModule } from '@/platform/vendors/appCenter';
import { AppsFlyer } from '@/platform/vendors/appsFlyer';
import { Dynatrace } from '@/platform/vendors/dynatrace';
import { OneTrust } from '@/platform/vendors/oneTrust';
import { logAppsFlyerEvent, updateAppsFlyerConsent } from './appsFlyer';
import { initializeOneTrust, setDynatraceCollectionLevel, showOneTrustConsent } from './oneTrustConsent';

const consents = createKeyValueStore('consent');
const applied = jest.spyOn(Dynatrace, 'applyUserPrivacyOptions');
const stop = jest.spyOn(AppsFlyer, 'stop');
const startSdk = jest.spyOn(AppsFlyer, 'startSdk');
const logEvent = jest.spyOn(AppsFlyer, 'logEvent');

/** Opens the consent questions and answers the first one. */
const answer = (text: string) => {
  showOneTrustConsent();
  // The answer leaves an alert with a Cancel button as the current one, so the second press is
  // needed to close the questions.
  pressAlertButton(getCurrentAlert()!.buttons.find((button) => button.text === text)!);
  pressAlertButton(getCurrentAlert()!.buttons.find((button) => button.text === 'Cancel')!);
};
const appStatus = () => store.getState().app;

test('a consent manager that fails to start is reported, and the state says so', async () => {
  const trackError = jest.spyOn(AppCenterModule, 'trackError');
  jest.spyOn(OneTrust, 'startSDK').mockRejectedValueOnce(new Error('no answer'));
  await initializeOneTrust();
  expect(trackError).toHaveBeenCalledWith('no answer', {});
  expect(appStatus().oneTrustInitialized).toBe(false);
  // The rejected start skips the rest of the `try` block, including the consent listener, so this
  // answer has no way to reach Dynatrace.
  answer('Allow');
  expect(applied).not.toHaveBeenCalled();
});

test('after the start, a changed consent reaches the vendors at once', async () => {
  consents.remove('C0002');
  await initializeOneTrust();
  expect(appStatus().oneTrustInitialized).toBe(true);
  // `initializeOneTrust` doesn't wait for the first consent read, so one more turn of the
  // microtask queue lets it finish.
  await Promise.resolve();
  expect(applied.mock.calls).toEqual([['Off', false]]);

  answer('Allow');
  expect(applied).toHaveBeenLastCalledWith('UserBehavior', true);
  // The listener did run, but `updateAppsFlyerConsent` returns early while `appsFlyerInitialized`
  // is false.
  expect(startSdk).not.toHaveBeenCalled();

  store.dispatch(setAppState({ appsFlyerInitialized: true }));
  answer("Don't allow");
  expect(applied).toHaveBeenLastCalledWith('Off', false);
  // Nothing has been started yet, so a refusal has nothing to stop.
  expect(stop).not.toHaveBeenCalled();
  answer('Allow');
  answer("Don't allow");
  // `appsFlyerStarted` stays true after a stop. It tells that the service was started once, and
  // `appsFlyerStopped` tells whether it is halted now.
  expect(appStatus()).toMatchObject({ appsFlyerStarted: true, appsFlyerStopped: true });
  answer('Allow');
  expect(appStatus()).toMatchObject({ appsFlyerStarted: true, appsFlyerStopped: false });
  expect(stop.mock.calls).toEqual([[true], [false]]);
  // The stop must be lifted before the service starts again, so the second `stop` call comes ahead
  // of the second `startSdk` call.
  expect(stop.mock.invocationCallOrder[1]).toBeLessThan(startSdk.mock.invocationCallOrder[1]!);
  // A status other than consent given counts as a refusal, even one that is not a plain no.
  updateAppsFlyerConsent(-1);
  expect(stop).toHaveBeenLastCalledWith(true);
});

test('a new decision overrides an older read that answers later', async () => {
  consents.set('C0002', '0');
  const pendingRead = setDynatraceCollectionLevel();
  // This call has a status, so it applies it without waiting and raises the call counter. The
  // pending read then finds a newer number than its own and drops the stored 0.
  void setDynatraceCollectionLevel(1);
  await pendingRead;
  expect(applied).toHaveBeenLastCalledWith('UserBehavior', true);
});

test('attribution events stop when the customer refuses, not before they are asked', async () => {
  const log = () => logAppsFlyerEvent('af_search', { af_search_string: 'oil' });
  consents.remove('C0002');
  await log();
  consents.set('C0002', '0');
  await log();
  consents.set('C0002', '1');
  // A read that fails counts as refused, although the stored answer is 1. Of the three calls only
  // the first, made without a decision, is logged.
  jest.spyOn(OneTrust, 'getConsentStatusForCategory').mockRejectedValueOnce(new Error('not started'));
  await log();
  expect(logEvent.mock.calls).toEqual([['af_search', { af_search_string: 'oil' }]]);
});

test.each([
  [{ RuleSet: [{ Global: true }] }, true],
  [{ RuleSet: [{ Global: true }, { States: { us: ['ca'] } }], regionCode: 'TX' }, false],
  [{ RuleSet: [{ States: { us: ['CA'] } }, { States: { us: ['tx'] } }], regionCode: 'TX' }, true],
  [{ RuleSet: [], regionCode: 'TX' }, false],
])('rules such as %j: customers are asked for their consents: %s', async (info, isAsked) => {
  jest.spyOn(OneTrust, 'getDomainInfo').mockResolvedValueOnce(JSON.stringify(info));
  // Starting from the opposite value means the test passes only if the rules were really read and
  // stored.
  store.dispatch(setAppState({ isConsentAsked: !isAsked }));
  await initializeOneTrust();
  await Promise.resolve();
  expect(appStatus().isConsentAsked).toBe(isAsked);
});
