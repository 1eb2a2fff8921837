/*
 * Draws a magnifier whose plus runs against the lens outline and so stays open.
 */
import { createIcon } from './createIcon';

export const ActionZoom = createIcon('ActionZoom', {
  shape:
    'M9,2A7,7 0 0,1 16,9C16,10.57 15.5,12 14.61,13.19L15.41,14H16L22,20L20,22L14,16V15.41L13.19,14.61C12,15.5 10.57,16 9,16A7,7 0 0,1 2,9A7,7 0 0,1 9,2M8,5V8H5V10H8V13H10V10H13V8H10V5H8Z',
});
