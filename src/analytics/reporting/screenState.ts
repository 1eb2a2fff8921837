/** How a screen names itself to analytics. */
export interface ScreenInfo {
  name: string;
  pageName: string;
  siteSection: string;
  pageType: string;
}

type Data = Record<string, unknown>;

let currentScreen: ScreenInfo | null = null;
let previousScreen: ScreenInfo | null = null;
let analyticsError = '';
const customScreenInfo: Record<string, Data> = {};
const deepLinkInfo: { data: Data } = { data: {} };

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

export const setCustomScreenInfo = (key: string, info?: Data | null) => {
  customScreenInfo[key] = info ?? {};
};
export const getCustomScreenInfo = (key: string) => customScreenInfo[key];

/** Adds to what the next screen view says of the link that led there; without a record it forgets all. */
export const setDeepLinkInfo = (data?: Data | null) => {
  deepLinkInfo.data = data ? { ...deepLinkInfo.data, ...data } : {};
};
export const getDeepLinkInfo = () => deepLinkInfo;
