import type { GeolocationPlatform } from './types';

const options: PositionOptions = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

const readPermission = () => navigator.permissions.query({ name: 'geolocation' });

export const hasPermission: GeolocationPlatform['hasPermission'] = async () =>
  (await readPermission()).state === 'granted';

export const requestPermission: GeolocationPlatform['requestPermission'] = async () => {
  const permission = await readPermission();
  if (permission.state !== 'prompt') return permission.state === 'granted';
  return new Promise((resolve) => {
    // A page can ask only by requesting the position, and that may take much longer than the customer's answer.
    permission.addEventListener('change', () => resolve(permission.state === 'granted'), { once: true });
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      options,
    );
  });
};

export const findPosition: GeolocationPlatform['findPosition'] = () =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ message }) => reject(new Error(message)),
      options,
    );
  });
