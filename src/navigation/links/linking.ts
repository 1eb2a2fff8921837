import type { LinkingOptions } from '@react-navigation/native';
import { merchantAppLink, PUBLIC_DOMAIN } from '@/core/constants';
import { buildEnvironment } from '@/platform/environment';
import { addUrlListener, getInitialUrl } from '@/platform/links';
import { VibesModule } from '@/platform/vendors/vibes';
import { linkableScreens } from './linkableScreens';
import { parseUrl } from './parseUrl';

/** In a browser the app runs on the web site of its build, so only the path matters. */
const readAddress = (url: string | null) => {
  const { kvUrl } = buildEnvironment;
  return parseUrl(url?.startsWith(`${kvUrl}/`) ? url.slice(kvUrl.length) : url);
};

interface PushMessage {
  client_app_data?: { deep_link?: string };
}
const readPushMessage = async (payload: string | null) =>
  parseUrl((JSON.parse(payload ?? '{}') as PushMessage).client_app_data?.deep_link);

type Linking = LinkingOptions<ReactNavigation.RootParamList>;

/** The route for each path, and the screen below it (`initialRouteName`). */
const config: NonNullable<Linking['config']> = {
  initialRouteName: 'Tab',
  screens: {
    Tab: {
      screens: {
        HomeTab: { screens: { Home: `home/:modalScreenName(${linkableScreens.join('|')})?` } },
        ShopTab: { initialRouteName: 'Shop', screens: { ProductDetails: 'pdp/:skuNumber' } },
        AccountTab: { initialRouteName: 'Account', screens: { Rewards: 'rewards' } },
      },
    },
    WebViewModal: 'webview',
    NotFound: '*',
  },
};

export const linking = {
  prefixes: [
    `https://${PUBLIC_DOMAIN}`,
    `https://www.${PUBLIC_DOMAIN}`,
    `www.${PUBLIC_DOMAIN}`,
    PUBLIC_DOMAIN,
  ],
  config,

  getInitialURL: async () =>
    (await readAddress(await getInitialUrl())) || readPushMessage(await VibesModule.getInitialNotification()),

  subscribe(listener) {
    // Invalid links are ignored.
    const open = (link: Promise<string>) => void link.then(listener, () => {});
    const removeUrlListener = addUrlListener((url) => {
      if (!url.startsWith(merchantAppLink)) open(readAddress(url));
    });
    const removePushListener = VibesModule.onPushOpened((payload) => open(readPushMessage(payload)));
    return () => {
      removeUrlListener();
      removePushListener();
    };
  },
} satisfies Linking;
