/*
 * Cuts a question mark, made of a hook and a dot, out of the car's badge.
 */
import { carWithBadge } from './carWithBadge';
import { createIcon } from './createIcon';

export const CheckFit = createIcon('CheckFit', {
  shape: carWithBadge(
    'M13.2 6.9a2.8 2.8 0 1 1 3.7 2.65v.55h-1.8V7.9h.9a1 1 0 1 0-1-1zM15.1 10.9h1.8v1.7h-1.8z',
  ),
});
