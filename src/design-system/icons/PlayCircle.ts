/*
 * Draws a disc with a triangle that points right cut out.
 */
import { createIcon } from './createIcon';

export const PlayCircle = createIcon('PlayCircle', {
  shape: 'M10,16.5V7.5L16,12M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z',
});
