import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { GeolocationPlatform } from './types';

const TIMEOUT_MS = 15_000;
const MAX_AGE_MS = 10_000;

export const hasPermission: GeolocationPlatform['hasPermission'] = async () =>
  (await getForegroundPermissionsAsync()).granted;

export const requestPermission: GeolocationPlatform['requestPermission'] = async () =>
  (await requestForegroundPermissionsAsync()).granted;

/** The library has no timeout of its own. */
const rejectAfterTimeout = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('Location request timed out')), TIMEOUT_MS);
  });

export const findPosition: GeolocationPlatform['findPosition'] = async () => {
  // Android asks to turn on location by network. Its dialog doesn't count towards the timeout. After a
  // refusal, GPS may still work.
  await enableNetworkProviderAsync().catch(async (error: unknown) => {
    if (!(await hasServicesEnabledAsync())) throw error;
  });
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: MAX_AGE_MS })) ??
    (await Promise.race([
      getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false }),
      rejectAfterTimeout(),
    ]));
  return { latitude: coords.latitude, longitude: coords.longitude };
};
