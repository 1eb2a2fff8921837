/** How a screen names itself to analytics. */
export interface ScreenInfo {
  name: string;
  pageName: string;
  siteSection: string;
  pageType: string;
}

/** Empty when no screen was current as it was kept. */
type KeptScreenInfo = ScreenInfo | Record<string, never>;

interface DeepLinkInfo {
  data: {
    /** The campaign that the link belongs to. */
    cmpid?: string;
    deepLinking?: boolean;
  };
}

let currentScreen: ScreenInfo | null = null;
let previousScreen: ScreenInfo | null = null;
let analyticsError = '';
const customScreenInfo = new Map<string, KeptScreenInfo>();
const deepLinkInfo: DeepLinkInfo = { data: {} };

/** For screens that report their views in a way of their own; `trackScreen` does it for the others. */
export const setCurrentScreen = (screen: ScreenInfo) => {
  previousScreen = currentScreen;
  currentScreen = screen;
};
export const getCurrentScreen = () => currentScreen;
export const getPreviousScreen = () => previousScreen;

/** The next screen view carries this message. */
export const setAnalyticsError = (message = '') => {
  analyticsError = message;
};
export const getAnalyticsError = () => analyticsError;

/** Keeps a screen for later, such as the one that a vehicle picker was opened from. */
export const setCustomScreenInfo = (key: string, info?: KeptScreenInfo | null) => {
  customScreenInfo.set(key, info ?? {});
};
export const getCustomScreenInfo = (key: string) => customScreenInfo.get(key);

/** Adds to what the next screen view says of the link that led there; without a record it forgets all. */
export const setDeepLinkInfo = (data?: DeepLinkInfo['data'] | null) => {
  deepLinkInfo.data = data ? { ...deepLinkInfo.data, ...data } : {};
};
export const getDeepLinkInfo = () => deepLinkInfo;
