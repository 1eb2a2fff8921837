/*
 * Strokes a frame with an open corner, through which an arrow leaves.
 */
import { createIcon } from './createIcon';

export const ExternalLink = createIcon('ExternalLink', {
  lines: 'M11 4.25H5.25v14.5h14.5V13M14.5 4.25h5.25V9.5M19 5l-8.5 8.5',
});
