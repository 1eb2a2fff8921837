import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { buildEnvironment } from '@/platform/environment';
import { findPosition, hasPermission, requestPermission } from '@/platform/geolocation';
import type { Position } from '@/platform/geolocation/types';
import { openUrl } from '@/platform/links';

/** Whether the app may use the phone's position. Doesn't ask. */
export const checkAndroidLocationPermission = (): Promise<boolean> => hasPermission().catch(() => false);

/** Asks the customer for it. */
export const requestAndroidLocationPermission = (): Promise<boolean> =>
  requestPermission().catch(() => false);

/** Where the phone is. Rejects when that can't be found out. */
export const getCurrentPosition = (): Promise<Position> => findPosition();

/** These would end the query, or mean something else in it. */
const encode = (text: string) => text.replace(/[%#&+]/g, encodeURIComponent);

/** Shows a store on the map. */
export const openMapsDirections = (address: string): Promise<void> =>
  openUrl(`${buildEnvironment.mapsUrl}/maps/search/?api=1&query=Kestrova ${encode(address)}`).catch(
    (error: unknown) => notifyAboutError(error),
  );
