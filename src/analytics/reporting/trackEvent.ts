import { ANALYTICS_NAME_SERVICE_CALL_EVENT } from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getUserStatus, markAsHuman, shouldUserBeMarkedAsHuman } from '@/core/http/botProtection';
import { TealiumModule } from '@/platform/vendors/tealium';
import { AppCenterTracker } from './appCenterTracker';
import { getCurrentScreen } from './screenState';

type Data = Record<string, unknown>;

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** What bot protection thinks of the customer, in start case: "human" gives "Human". */
export const getHumanCookie = (): { humanCookie?: string } => {
  const words = getUserStatus()
    .toLowerCase()
    .match(/[a-z]+|\d+/g);
  return words ? { humanCookie: words.map(capitalize).join(' ') } : {};
};

/** App analytics takes texts, numbers and booleans only. */
const sanitizeValue = (value: unknown) => {
  if (value === undefined) return 'undefined';
  return typeof value === 'object' ? JSON.stringify(value) : value;
};
export const sanitizeEventDataForAppCenter = (data: Data): Data =>
  Object.fromEntries(Object.entries(data).map(([name, value]) => [name, sanitizeValue(value)]));

/** How every user action reaches analytics. */
export function trackEvent(name: string, data: Data = {}, addScreenContext = true, appCenterExtras: Data = {}) {
  const screen = addScreenContext ? getCurrentScreen() : null;
  const payload: Data = {
    ...data,
    ...getHumanCookie(),
    app_environment: ServiceModuleBridge.env ?? '',
    ...(screen && {
      pageName: screen.pageName,
      siteSection: screen.siteSection,
      pageType: screen.pageType,
    }),
  };
  AppCenterTracker.trackEvent(name, sanitizeEventDataForAppCenter({ ...payload, ...appCenterExtras }));
  if (name !== ANALYTICS_NAME_SERVICE_CALL_EVENT) TealiumModule.trackEvent(name, payload);
  if (shouldUserBeMarkedAsHuman()) markAsHuman();
}
