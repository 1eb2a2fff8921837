/*
 * Registers the plugins on dayjs before handing it out, so importers here can parse by a pattern.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(customParseFormat);
dayjs.extend(relativeTime);

export type { Dayjs } from 'dayjs';
export { dayjs };
