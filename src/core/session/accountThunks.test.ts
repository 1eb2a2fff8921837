import { setTimeout as wait } from 'node:timers/promises';
import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { IS_LOGGED_IN_KEY, STORAGE_KEYS } from '@/core/constants';
import { COOKIES_KEY } from '@/core/cookies/cookies';
import { getFromKeyStore } from '@/core/environment/keyStore';
import { WebserviceFormError } from '@/core/http/serviceErrors';
import { settle, startTestShop } from '@/core/http/testShop';
import { getItem, setItem } from '@/core/storage/storage';
import { store } from '@/core/store/store';
import { changeProfile, editProfile, getProfileDetails } from './accountThunks';
import { getStates } from './getStates';
import { logout } from './signOut';
import { initialState } from './userSlice';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

const user = () => store.getState().user;

/** All events that app analytics has received. An extra event at the end shows that the others have arrived. */
async function trackedEvents() {
  AppCenterTracker.trackEvent('end of the test', {});
  for (;;) {
    const events = shop.backEnd.events().filter(({ operation }) => operation === 'trackEvent');
    const end = events.findIndex(({ args }) => args[0] === 'end of the test');
    if (end >= 0)
      return events.slice(0, end).map(({ vendor, args }) => ({ vendor, name: args[0], data: args[1] }));
    await wait(5);
  }
}

const CURRENT_USER = '/ecomm/b2c/v1/currentUser';
const LOGOUT_PATH = `${CURRENT_USER}/logout`;

describe('a signed-in customer', () => {
  beforeEach(async () => {
    await shop.reset('member with a vehicle and a store');
    await settle(store.dispatch(getProfileDetails()));
  });

  test('reads their details again, with a loading state only on request', async () => {
    const busy = new Set<string>();
    const stopWatching = store.subscribe(() => store.getState().loading.forEach((tag) => busy.add(tag)));

    await expect(settle(store.dispatch(getProfileDetails(false)))).resolves.toBe(true);
    expect([...busy]).not.toContain('GET_PROFILE_DETAILS');
    await expect(settle(store.dispatch(getProfileDetails()))).resolves.toBe(true);
    expect([...busy]).toContain('GET_PROFILE_DETAILS');

    stopWatching();
    expect(store.getState().loading).toEqual([]);
    expect(user()).toMatchObject({ isLoggedIn: true, customerInfo: { firstName: 'Marcus' } });
  });

  test('changes their name and switches the promotions off', async () => {
    const profile = { ...user().customerInfo, firstName: 'Marc', password: 'secret-and-new' };
    const off = { receivePromoAndSpecialEvents: false, receivePromoPrint: true };
    await expect(
      settle(store.dispatch(editProfile(profile, user().homeAddressInfo, off))),
    ).resolves.toBeNull();

    expect(user()).toMatchObject({ customerInfo: { firstName: 'Marc' }, profileAdditionalInfo: off });
    await settle(store.dispatch(getProfileDetails()));
    expect(user()).toMatchObject({ customerInfo: { firstName: 'Marc' }, profileAdditionalInfo: off });
  });

  test('changes only the name before the profile was read, and nothing if it can’t be read', async () => {
    await shop.reset('member with a vehicle and a store');
    const marcus = shop.backEnd.state.world.customers.find(({ firstName }) => firstName === 'Marcus')!;
    const before = structuredClone(marcus);
    expect(user().profileAdditionalInfo).toBeNull();
    const change = () => settle(store.dispatch(changeProfile({ info: { firstName: 'Marc' } })));

    shop.backEnd.reply({ method: 'GET', path: CURRENT_USER, status: 500, times: 2 });
    await expect(change()).resolves.toBeInstanceOf(WebserviceFormError);
    expect(marcus).toEqual(before);
    await expect(change()).resolves.toBeNull();
    expect(marcus).toEqual({ ...before, firstName: 'Marc' });
  });

  test('sends no password to analytics when a reply contains it', async () => {
    const body = { id: '1', firstName: 'Marcus', password: 'secret-and-new' };
    shop.backEnd.reply({ method: 'PATCH', path: CURRENT_USER, body });
    await settle(store.dispatch(editProfile({ password: body.password }, {}, null)));

    const events = JSON.stringify(await trackedEvents());
    expect(events).toContain('update_user_profile');
    expect(events).not.toContain(body.password);
  });

  test('learns whether a change was saved when its answer is lost', async () => {
    shop.backEnd.reply({ method: 'PATCH', path: CURRENT_USER, loseAnswer: true });
    expect(await settle(store.dispatch(changeProfile({ info: { firstName: 'Marc' } })))).toBeNull();
    expect(user().customerInfo.firstName).toBe('Marc');

    // A password can't be read back, so it is set again.
    const changePassword = () =>
      settle(store.dispatch(changeProfile({ info: { password: 'secret-and-new' } })));
    expect(await changePassword()).toBeInstanceOf(WebserviceFormError);
    shop.backEnd.clearReplies();
    shop.backEnd.reply({ method: 'PATCH', path: CURRENT_USER, loseAnswer: true, times: 1 });
    expect(await changePassword()).toBeNull();
  });

  test('is not back after a sign-out when a change is answered late', async () => {
    shop.backEnd.reply({ method: 'PATCH', path: CURRENT_USER, body: { firstName: 'Marc' }, delayMs: 60 });
    const change = store.dispatch(editProfile({ firstName: 'Marc' }, {}, null));
    await store.dispatch(logout(false));
    await change;
    expect(user().customerInfo).toEqual(initialState.customerInfo);
  });

  test.each([
    [
      { errorDetails: [{ errorMessageDefault: 'No name.' }, { errorMessageDefault: 'No city.' }] },
      ['No name.', 'No city.'],
    ],
    [{ errorCode: '7' }, ['Hmm... Something went wrong. Please try again later.']],
  ])('gets the messages about a rejected change: %j', async (body, messages) => {
    const before = user();
    shop.backEnd.reply({ method: 'PATCH', path: CURRENT_USER, status: 400, body });
    const error = await settle(store.dispatch(editProfile({}, {}, null)));

    expect(error).toBeInstanceOf(WebserviceFormError);
    expect(error?.formExceptions).toEqual(messages);
    expect(user()).toEqual(before);
    expect(store.getState().loading).toEqual([]);
  });
});

test('the states are sorted, or null when the reply has none', async () => {
  await shop.reset('guest');
  const body = { US: [{ stateCode: 'TX' }, { stateCode: 'AL' }] };
  shop.backEnd.reply({ path: '/ecomm/b2c/v1/utility/states', body, times: 1 });
  await expect(settle(store.dispatch(getStates()))).resolves.toEqual([
    { label: 'AL', value: 'AL' },
    { label: 'TX', value: 'TX' },
  ]);
  shop.backEnd.reply({ path: '/ecomm/b2c/v1/utility/states', body: {}, times: 1 });
  await expect(settle(store.dispatch(getStates()))).resolves.toBeNull();
});

describe('the sign-out', () => {
  const navigation = { reset: jest.fn() };

  beforeEach(async () => {
    await shop.reset('member with a vehicle and a store');
    await settle(store.dispatch(getProfileDetails()));
    await setItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE, '{"1":{}}');
    await trackedEvents();
    shop.backEnd.clearRequests();
    navigation.reset.mockClear();
  });

  test('clears the customer’s data, loads a guest’s and opens Home', async () => {
    await settle(store.dispatch(logout(true, navigation)));

    expect(user()).toEqual({ ...initialState, isKnown: true, cmsSegments: ['everyone', 'guest'] });
    expect(store.getState()).toMatchObject({
      cart: { cartCount: 0 },
      stores: { preferredStore: null },
      loading: [],
    });
    expect(await getFromKeyStore(IS_LOGGED_IN_KEY)).toBe('false');
    expect(await getItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE)).toBe('{}');
    expect(navigation.reset).toHaveBeenCalledWith({
      index: 0,
      routes: [{ name: 'HomeTab', state: { routes: [{ name: 'Home' }] } }],
    });
    expect(await trackedEvents()).toContainEqual(
      expect.objectContaining({
        name: 'Logout Button Click',
        data: expect.objectContaining({ logout_status: 'Logout Sucessful' }),
      }),
    );
  });

  test('works without an answer for the guest', async () => {
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/page/header', status: 400 });
    await settle(store.dispatch(logout(false)));

    expect(user()).toEqual({ ...initialState, isKnown: true });
    expect(await getFromKeyStore(IS_LOGGED_IN_KEY)).toBe('false');
    expect(await trackedEvents()).toEqual([]);
  });

  test('removes the stored cookies before the back end answers', async () => {
    shop.backEnd.reply({ path: LOGOUT_PATH, delayMs: 100 });
    const done = store.dispatch(logout(false));
    const sent = () => shop.requests().find(({ path }) => path === LOGOUT_PATH);
    while (!sent()) await wait(5);
    expect(await getFromKeyStore(COOKIES_KEY)).toBe('');
    expect(JSON.stringify(sent()!.headers)).toContain('JSESSIONID');
    await settle(done);
    expect(await getFromKeyStore(COOKIES_KEY)).toContain('JSESSIONID'); // the guest's
  });

  test.each([{ status: 401 }, { loseAnswer: true }])(
    'clears the customer’s data after %j',
    async (answer) => {
      // The member of a situation would be signed in again with the next session.
      await shop.reset('guest');
      await shop.signIn('marcus.bell@example.com');
      shop.backEnd.reply({ path: LOGOUT_PATH, ...answer });
      await settle(store.dispatch(logout(true, navigation)));

      expect(user().isLoggedIn).toBe(false);
      expect(user().customerInfo).toEqual(initialState.customerInfo);
      expect(await getFromKeyStore(IS_LOGGED_IN_KEY)).toBe('false');
      expect(navigation.reset).toHaveBeenCalled();
    },
  );
});
