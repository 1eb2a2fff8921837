/*
 * Draws a triangle with an exclamation mark cut out of it.
 */
import { createIcon } from './createIcon';

export const ExclamationTriangle = createIcon('ExclamationTriangle', {
  shape: 'M13 14H11V9H13M13 18H11V16H13M1 21H23L12 2L1 21Z',
});
