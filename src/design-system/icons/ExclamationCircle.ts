/*
 * Draws a disc with the exclamation mark's bar and dot cut out.
 */
import { createIcon } from './createIcon';

export const ExclamationCircle = createIcon('ExclamationCircle', {
  shape:
    'M13,13H11V7H13M13,17H11V15H13M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z',
});
