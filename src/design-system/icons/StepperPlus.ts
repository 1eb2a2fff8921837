/*
 * Draws a disc of radius 11 with a plus cut out.
 */
import { createIcon } from './createIcon';

export const StepperPlus = createIcon('StepperPlus', {
  shape:
    'M12 1a11 11 0 0 1 0 22a11 11 0 0 1 0-22zM10.75 6.5v4.25H6.5v2.5h4.25v4.25h2.5v-4.25h4.25v-2.5h-4.25V6.5z',
});
