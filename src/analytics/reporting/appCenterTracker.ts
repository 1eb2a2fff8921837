/*
 * Hands events, errors and user ids to app analytics, passing names of errors and all properties
 * through redactUrls first.
 */
import { AppCenterModule } from '@/platform/vendors/appCenter';
import { redactUrls } from './redactUrls';

type Properties = Record<string, unknown>;

/** The only code that talks to app analytics. */
export const AppCenterTracker = {
  trackEvent: (name: string, properties: Properties) =>
    AppCenterModule.trackEvent(name, redactUrls(properties)),
  trackError: (error: Error | string, properties: Properties | null = {}) => {
    // Undefined becomes null, so the property's name stays in the report: { missing: undefined }
    // arrives as { missing: null }.
    const entries = Object.entries(properties ?? {}).map(([name, value]) => [name, value ?? null]);
    const message = typeof error === 'string' ? error : error.message;
    AppCenterModule.trackError(redactUrls(message), redactUrls(Object.fromEntries(entries)));
  },
  setUserId: (id: string) => AppCenterModule.setUserId(id),
};
