/*
 * Tests the path of a page from openInAppBrowser through the navigator to the source that the web
 * view receives. The first tests render only the component that loads a source; the others build a
 * real stack around the screen. Pages are compared by the source props of the mounted web views,
 * so an empty list means that no page is shown.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import * as links from '@/platform/links';
import { WebView } from '@/platform/web-view';
import type { WebViewSource } from '@/platform/web-view/types';
import appConfig from '../../../../app.json';
import { openInAppBrowser } from './openInAppBrowser';
import { WebViewComponent } from './WebViewComponent';
import { WebViewScreen } from './WebViewScreen';

jest.mock('@/analytics/screens/trackScreen', () => ({ trackScreen: jest.fn(async () => {}) }));
beforeEach(jest.clearAllMocks);
type WebViewParams = ComponentProps<typeof WebViewScreen>['route']['params'];
/**
 * Moves the fake clock far enough for sources to load and navigation to finish, with the resulting
 * state updates inside act.
 */
const waitForPage = () => act(() => jest.advanceTimersByTimeAsync(500));
const getPages = () => screen.UNSAFE_queryAllByType(WebView).map(({ props }) => props.source);

const headers = { 'X-Own': '1' };
// A row without a third value expects the source to arrive unchanged. In the first row the page's
// own header is dropped, because the access cookie replaces the headers.
test.each<[string, WebViewSource, WebViewSource?]>([
  [
    'a page of the staging site is requested with only its access cookie',
    { uri: 'https://staging-www.kestrova.example/help', headers },
    { uri: 'https://staging-www.kestrova.example/help', headers: { Cookie: 'uxt-token=abcdefghijk' } },
  ],
  [
    'a page with the staging host in its query gets no access cookie',
    { uri: 'https://maps.example/?from=staging-www.kestrova.example', headers },
  ],
  ['HTML text is shown unchanged', { html: '<p>staging-www.kestrova.example</p>' }],
])('%s', async (_case, source, opened = source) => {
  // Must be set before the page is loaded, which is when the cookie is read.
  globalThis.__ENVIRONMENT__ = {
    ...appConfig.expo.extra.environment,
    stagingAccessCookie: { name: 'uxt-token', value: 'abcdefghijk' },
  };
  render(<WebViewComponent source={async () => source} />);
  // The source is a promise, so the first render has no page yet.
  expect(getPages()).toEqual([]);
  await waitForPage();
  expect(getPages()).toEqual([opened]);
  expect(trackScreen).toHaveBeenCalledTimes(1);
});

/**
 * Uses the same navigation ref as WebPage, so pages that ask for a new window open in this stack
 * too. Returns a function that opens an address.
 */
function showStack() {
  const { Navigator, Screen } = createStackNavigator<{ Home: undefined; WebViewModal: WebViewParams }>();
  render(
    <NavigationContainer ref={appNavigationContainerRef}>
      <Navigator screenOptions={{ animation: 'none' }}>
        <Screen name="Home">{() => null}</Screen>
        <Screen name="WebViewModal" component={WebViewScreen} />
      </Navigator>
    </NavigationContainer>,
  );
  return (url: string) => act(() => openInAppBrowser({ url, navigation: appNavigationContainerRef }));
}

test('a second page replaces the first one, and the close button closes both', async () => {
  const open = showStack();
  for (const url of ['https://a.example/', 'https://b.example/']) {
    open(url);
    await waitForPage();
    // On the second pass the screen is already open. A single entry proves that the new page took
    // the place of the old one.
    expect(getPages()).toEqual([{ uri: url }]);
    expect(trackScreen).toHaveBeenLastCalledWith(expect.objectContaining({ pageName: `app:webview:${url}` }));
  }

  fireEvent.press(screen.getByLabelText('Close Modal'));
  await waitForPage();
  expect(getPages()).toEqual([]);
});

test("pages in a new window open in the app if they are the shop's, and outside if not", async () => {
  // Replaces the call that would leave the app and records the addresses.
  const openOutside = jest.spyOn(links, 'openUrl').mockResolvedValue();
  showStack()('https://a.example/');
  await waitForPage();
  const askForWindow = (targetUrl: string) =>
    fireEvent(screen.UNSAFE_getByType('WebView' as never), 'openWindow', { nativeEvent: { targetUrl } });

  askForWindow('https://b.example/');
  expect(openOutside.mock.calls).toEqual([['https://b.example/']]);
  askForWindow('https://www.kestrova.example/lp/terms');
  await waitForPage();
  // The shop's page appears in the screen that is already open, and the count below stays at the
  // one call for the foreign address.
  expect(getPages()).toEqual([{ uri: 'https://www.kestrova.example/lp/terms' }]);
  expect(openOutside).toHaveBeenCalledTimes(1);
});
