import { AppCenterModule } from '@/platform/vendors/appCenter';

type Properties = Record<string, unknown>;

/** The only code that talks to app analytics. */
export const AppCenterTracker = {
  trackEvent: (name: string, properties: Properties) => AppCenterModule.trackEvent(name, properties),
  trackError: (error: Error | string, properties: Properties | null = {}) => {
    const known = Object.entries(properties ?? {}).map(([name, value]) => [name, value ?? null]);
    AppCenterModule.trackError(typeof error === 'string' ? error : error.message, Object.fromEntries(known));
  },
  setUserId: (id: string) => AppCenterModule.setUserId(id),
};
