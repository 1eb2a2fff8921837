/*
 * Draws a disc of radius 11 with a bar cut out.
 */
import { createIcon } from './createIcon';

export const StepperMinus = createIcon('StepperMinus', {
  shape: 'M12 1a11 11 0 0 1 0 22a11 11 0 0 1 0-22zM6.5 10.75v2.5h11v-2.5z',
});
