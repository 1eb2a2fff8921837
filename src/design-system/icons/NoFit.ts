/*
 * Cuts a cross out of the car's badge; both have their centre at (16, 8).
 */
import { carWithBadge } from './carWithBadge';
import { createIcon } from './createIcon';

export const NoFit = createIcon('NoFit', {
  shape: carWithBadge(
    'M17.34 8L18.90 9.56L17.56 10.90L16 9.34L14.44 10.90L13.10 9.56L14.66 8L13.10 6.44L14.44 5.10L16 6.66L17.56 5.10L18.90 6.44z',
  ),
});
