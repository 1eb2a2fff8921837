/*
 * Checks what `trackEvent` sends to App Center and to Tealium, by spies on both modules. The tests
 * share the current screen and the recorded calls, so their order matters: the first one needs a
 * state without a screen and without earlier calls.
 */
import { setShouldUserBeMarkedAsHuman, setUserStatus } from '@/core/http/botProtection';
import { AppCenterModule } from '@/platform/vendors/appCenter';
import { TealiumModule } from '@/platform/vendors/tealium';
import { setCurrentScreen } from './screenState';
import { trackEvent } from './trackEvent';

const toAppCenter = jest.spyOn(AppCenterModule, 'trackEvent');
const toTealium = jest.spyOn(TealiumModule, 'trackEvent');

const home = { name: 'HomeScreen', pageName: 'app:home', siteSection: 'home', pageType: 'home' };
/**
 * The screen's `name` is not among the fields that an event copies.
 */
const page = { pageName: 'app:home', siteSection: 'home', pageType: 'home' };
const common = { humanCookie: 'Human', app_environment: 'PROD' };

test('an event includes the current screen, unless it sends its own page fields', () => {
  // No screen is set yet, so the event keeps its own page name even though screen context is on.
  trackEvent('shop_without_vehicle', { pageName: 'mine' });
  setCurrentScreen(home);
  trackEvent('Close(X) Interaction');
  // Now the current screen replaces "mine"; the same call with false keeps it.
  trackEvent('shop_without_vehicle', { pageName: 'mine' });
  trackEvent('shop_without_vehicle', { pageName: 'mine' }, false);

  const payloads = [
    { pageName: 'mine', ...common },
    { ...common, ...page },
    { ...common, ...page },
    { pageName: 'mine', ...common },
  ];
  expect(toTealium.mock.calls.map(([, data]) => data)).toEqual(payloads);
  expect(toAppCenter.mock.calls.map(([, data]) => data)).toEqual(payloads);
});

test('app analytics gets flat values and the extras, and is the only one to get service calls', () => {
  toTealium.mockClear();
  const data = { name: 'get_states', status: 'failure', response: { code: null } } as const;
  trackEvent('Service Call Event', data, false);
  // The nested response arrives as JSON text, while the strings beside it stay as they are.
  expect(toAppCenter).toHaveBeenLastCalledWith('Service Call Event', {
    ...data,
    ...common,
    response: '{"code":null}',
  });
  expect(toTealium).not.toHaveBeenCalled();

  const update = {
    productIdList: undefined,
    event_name: 'updateQuantity',
    qohErrorMsgType: 'Cart QOH',
    qohErrorMessage: 'Only two left.',
  } as const;
  // The extras are for App Center alone: there "other" replaces "updateQuantity", while Tealium
  // keeps the event's own value. Arrays, null and undefined become text.
  trackEvent('updateQuantity', update, false, { event_name: 'other', list: ['a', 'b'], none: null });
  expect(toTealium).toHaveBeenLastCalledWith('updateQuantity', { ...update, ...common });
  expect(toAppCenter).toHaveBeenLastCalledWith('updateQuantity', {
    ...update,
    ...common,
    productIdList: 'undefined',
    event_name: 'other',
    list: '["a","b"]',
    none: 'null',
  });
});

test('the first event after the customer has passed the bot check still has the old status', () => {
  setUserStatus('bot_LIKELY');
  setShouldUserBeMarkedAsHuman();
  // The payload is complete before the customer is marked as human, so the change shows from the
  // second event on.
  trackEvent('Event_go_back');
  trackEvent('Event_go_back');
  // Earlier tests have left calls in this spy, so only the last two count.
  expect(toTealium.mock.calls.slice(-2).map(([, data]) => data.humanCookie)).toEqual(['Bot Likely', 'Human']);
});

test('a misspelt event fails to compile, but does not throw', () => {
  const trackMisspelt = () => {
    // @ts-expect-error -- no such event
    trackEvent('Close(Y) Interaction');
    // @ts-expect-error -- a field is missing
    trackEvent('Error_Payment', { errorMsg: 'Declined.' });
    // @ts-expect-error -- a field is misspelt
    trackEvent('Home Screen Clicks', { Home_Screen_Click: 'Call Store' });
  };
  expect(trackMisspelt).not.toThrow();
});
