/*
 * Builds one payload from the event's data, the bot status, the environment and the current
 * screen, and sends it to App Center and Tealium. App Center gets flattened values and may get
 * extras; Tealium gets the nested data without URL queries, but no service calls.
 */
import type { EventArguments, EventName } from '@/analytics/events/analyticsEvents';
import { ANALYTICS_NAME_SERVICE_CALL_EVENT } from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { markAsHuman, shouldUserBeMarkedAsHuman } from '@/core/http/botProtection';
import { TealiumModule } from '@/platform/vendors/tealium';
import { AppCenterTracker } from './appCenterTracker';
import { redactUrls } from './redactUrls';
import { getHumanCookie } from './humanCookie';
import { getCurrentScreen } from './screenState';

type Data = Record<string, unknown>;

/** App analytics accepts only strings, numbers and booleans. */
const sanitizeValue = (value: unknown) => {
  if (value === undefined) return 'undefined';
  // Null is an object to `typeof`, so it becomes the text "null"; the array ['a', 'b'] becomes
  // '["a","b"]'.
  return typeof value === 'object' ? JSON.stringify(value) : value;
};
export const sanitizeEventDataForAppCenter = (data: Data): Data =>
  Object.fromEntries(Object.entries(data).map(([name, value]) => [name, sanitizeValue(value)]));

/**
 * Reports a user action to analytics. Events that include their own page fields need `addScreenContext` false, or the
 * current screen's fields replace them.
 */
export function trackEvent<Name extends EventName>(name: Name, ...rest: EventArguments<Name>): void;
export function trackEvent(
  name: string,
  data: object = {},
  addScreenContext = true,
  appCenterExtras: object = {},
): void {
  const screen = addScreenContext ? getCurrentScreen() : null;
  // Later spreads win: the status and the environment replace fields of the same name in the data,
  // and the screen's fields come last.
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
  if (name !== ANALYTICS_NAME_SERVICE_CALL_EVENT) TealiumModule.trackEvent(name, redactUrls(payload));
  // This has to follow the sending, so that the event which ends the bot check still carries the
  // old status.
  if (shouldUserBeMarkedAsHuman()) markAsHuman();
}
