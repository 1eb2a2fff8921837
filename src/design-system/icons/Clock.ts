/*
 * Draws a disc with the clock's hands cut out of it.
 */
import { createIcon } from './createIcon';

export const Clock = createIcon('Clock', {
  shape:
    'M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2M16.2,16.2L11,13V7H12.5V12.2L17,14.9L16.2,16.2Z',
});
