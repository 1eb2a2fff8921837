/** How analytics identifies a screen. */
export interface ScreenInfo {
  name: string;
  pageName: string;
  siteSection: string;
  pageType: string;
}

/** Empty when there was no current screen. */
type SavedScreenInfo = ScreenInfo | Record<string, never>;

interface DeepLinkInfo {
  data: {
    /** The campaign of the link. */
    cmpid?: string;
    deepLinking?: boolean;
  };
}

let currentScreen: ScreenInfo | null = null;
let previousScreen: ScreenInfo | null = null;
let analyticsError = '';
const customScreenInfo = new Map<string, SavedScreenInfo>();
const deepLinkInfo: DeepLinkInfo = { data: {} };

/** For screens that don't report their views by `trackScreen`, which calls this itself. */
export const setCurrentScreen = (screen: ScreenInfo) => {
  previousScreen = currentScreen;
  currentScreen = screen;
};
export const getCurrentScreen = () => currentScreen;
export const getPreviousScreen = () => previousScreen;

/** Sets the error message that the next screen view includes. */
export const setAnalyticsError = (message = '') => {
  analyticsError = message;
};
export const getAnalyticsError = () => analyticsError;

/** Saves a screen for later, such as the one from which a vehicle picker was opened. */
export const setCustomScreenInfo = (key: string, info?: SavedScreenInfo | null) => {
  customScreenInfo.set(key, info ?? {});
};
export const getCustomScreenInfo = (key: string) => customScreenInfo.get(key);

/** Adds data about a link, which the next screen view includes. Without data, clears all of it. */
export const setDeepLinkInfo = (data?: DeepLinkInfo['data'] | null) => {
  deepLinkInfo.data = data ? { ...deepLinkInfo.data, ...data } : {};
};
export const getDeepLinkInfo = () => deepLinkInfo;
