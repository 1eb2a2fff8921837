/*
 * Draws a calendar whose page is cut out, with a filled square inside it.
 */
import { createIcon } from './createIcon';

export const CalendarFilled = createIcon('CalendarFilled', {
  shape:
    'M19 19.5h-14v-11h14m-3-7v2h-8v-2h-2v2h-1c-1.11 0-2 0.89-2 2v14a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-14c0-1.11-0.9-2-2-2h-1v-2m-1 11h-5v5h5v-5z',
});
