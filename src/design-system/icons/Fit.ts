/*
 * Cuts a tick out of the badge on the car.
 */
import { carWithBadge } from './carWithBadge';
import { createIcon } from './createIcon';

export const Fit = createIcon('Fit', {
  shape: carWithBadge('M13.97 7.53L15.20 8.76L18.13 5.83L19.47 7.17L15.20 11.44L12.63 8.87z'),
});
