/*
 * Mounts the whole root stack inside its providers and checks how navigation changes the open
 * routes. Mocks replace the screens' contents, while the navigators, the registry of routes and
 * the history are the real ones. Each action goes through `runStep`, which also lets timers and
 * transitions finish before the routes are read. `beforeEach` renders a new tree for each test,
 * but the store and the list of arrivals are shared.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook } from '@testing-library/react-native';
import { useCallback } from 'react';
import { Provider } from 'react-redux';
import { useLayer } from '@/components/kv-mobile-components/elements/layers';
import { store } from '@/core/store/store';
import { NotificationProvider } from '@/design-system/notification/NotificationProvider';
import { Orvex } from '@/design-system/orvex/Orvex';
import { NavigationHistory } from './navigationHistory';
import { appNavigationContainerRef } from './navigationRef';
import { openInTab } from './openInTab';
import { RootStackScreen } from './RootStackScreen';
import type { ProductRoutes } from './routes';

/** Each focused screen, with the current screen of `NavigationHistory` at that moment. */
const arrivals: [screen: string, from?: string][] = [];
/**
 * The name must begin with "mock" in any case of letters, because Jest lets a mock factory use
 * only such variables from outside itself.
 */
function MockScreen() {
  const { name } = useRoute();
  // `useCallback` keeps the effect the same between renders; a new function would run it again and
  // record a second arrival for one focus.
  useFocusEffect(useCallback(() => void arrivals.push([name, NavigationHistory.getCurrentScreen()]), [name]));
  return null;
}
// Renders nothing and records nothing, so the home screen never appears in `arrivals`.
jest.mock('@/features/home/screens/HomeScreen', () => ({ HomeScreen: () => null }));
jest.mock('./registry/lazyScreen', () => ({
  lazyScreen: () => Object.assign(() => <MockScreen />, { preload: () => {} }),
}));

const navigation = appNavigationContainerRef;
const runStep = (step: () => void) =>
  act(async () => {
    step();
    await jest.advanceTimersByTimeAsync(1000);
  });
/**
 * Lists the root's routes only; whatever is open inside the tabs counts as the one route "Tab".
 */
const getOpenRoutes = () => navigation.getRootState()?.routes.map(({ name }) => name);

beforeEach(async () => {
  // With an infinite `gcTime` the query cache sets no clean-up timer that could outlast a test.
  render(
    <Orvex>
      <NotificationProvider>
        <Provider store={store}>
          <QueryClientProvider
            client={new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } })}
          >
            <RootStackScreen />
          </QueryClientProvider>
        </Provider>
      </NotificationProvider>
    </Orvex>,
  );
  // The stack renders nothing until `useLinks` has given a start state, so an empty step gives it
  // time to arrive.
  await runStep(() => {});
});

test('there are 55 routes, and the history changes after the focus event', async () => {
  // Counts the names registered at the root, open or not, so a screen added there or removed
  // changes this number.
  expect(new Set(navigation.getRootState()?.routeNames).size).toBe(55);
  await runStep(() => navigation.navigate('FirstTime'));
  await runStep(() => navigation.navigate('SearchModal'));
  await runStep(() => navigation.goBack());
  // In its focus effect a screen can still read where the customer came from. `arrivals` is never
  // cleared, so a test that navigates before this one would add entries here.
  expect(arrivals).toEqual([
    ['FirstTime', 'Home'],
    ['SearchModal', 'FirstTime'],
    ['FirstTime', 'SearchModal'],
  ]);
});

test('navigating to an open route goes back to it, but another web page is another route', async () => {
  const openPage = (source: string) => runStep(() => navigation.navigate('WebViewModal', { source }));
  await openPage('https://www.kestrova.example/a');
  await openPage('https://www.kestrova.example/b');
  expect(getOpenRoutes()).toEqual(['Tab', 'WebViewModal', 'WebViewModal']);
  // Page "a" is still open below "b", so this goes back and removes "b" instead of adding a third
  // page.
  await openPage('https://www.kestrova.example/a');
  expect(getOpenRoutes()).toEqual(['Tab', 'WebViewModal']);

  // `ShopTab` isn't a root route. It is found inside "Tab" thanks to `navigationInChildEnabled`,
  // and the web page above is closed.
  await runStep(() => navigation.navigate('ShopTab' as never));
  expect(getOpenRoutes()).toEqual(['Tab']);
  expect(navigation.getCurrentRoute()?.name).toBe('Shop');
});

test('a product opens in the current tab above its first screen, and only once', async () => {
  // Gives the focused tab's name and then its stack from the bottom up, with a product shown by
  // its SKU. The root's first route must be "Tab".
  const getTab = () => {
    const { routes, index } = navigation.getRootState()!.routes[0]!.state!;
    const tab = routes[index!]!;
    return [
      tab.name,
      ...tab.state!.routes.map(
        ({ name, params }) => (params as ProductRoutes['ProductDetails'])?.skuNumber ?? name,
      ),
    ];
  };
  await runStep(() => navigation.navigate('Tab', { screen: 'AccountTab' }));
  // Covers the tabs, so the next step must close this screen as well as open the product.
  await runStep(() => navigation.navigate('FirstTime'));
  await runStep(() => openInTab('ProductDetails', { skuNumber: '1', title: 'Alternator' }));
  expect(getOpenRoutes()).toEqual(['Tab']);
  expect(getTab()).toEqual(['AccountTab', 'Account', '1']);

  await runStep(() => openInTab('ProductDetails', { skuNumber: '2', title: 'Alternator' }));
  expect(getTab()).toEqual(['AccountTab', 'Account', '1', '2']);
  // Has no title, unlike the first call, so the SKU alone must identify the open page.
  await runStep(() => openInTab('ProductDetails', { skuNumber: '1' }));
  expect(getTab()).toEqual(['AccountTab', 'Account', '1']);

  // An open sheet would cover the new page.
  const closeSheet = jest.fn();
  // Registers a layer without drawing a sheet, which is enough to see whether `openInTab` closes
  // it.
  renderHook(() => useLayer(closeSheet));
  await runStep(() => navigation.navigate('Tab', { screen: 'VehicleTab' }));
  // Unlike the product above, the shelf doesn't stay in the current tab: it opens in `ShopTab`,
  // above `Shop`.
  await runStep(() => openInTab('Shelf', { seoUrl: '/brakes' }));
  expect(closeSheet).toHaveBeenCalled();
  expect(getTab()).toEqual(['ShopTab', 'Shop', 'Shelf']);
});
