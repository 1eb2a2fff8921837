/*
 * Draws a clock with two bells, its hands cut out of the face.
 */
import { createIcon } from './createIcon';

export const AlarmClock = createIcon('AlarmClock', {
  shape:
    'M12 5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17M15.9 17.1 11 14.2V8.5h2v4.6l3.9 2.3zM6.9 2 2 6.1l1.45 1.7 4.9-4.1zM17.1 2l-1.45 1.7 4.9 4.1L22 6.1z',
});
