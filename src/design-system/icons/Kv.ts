/*
 * Joins two outlines of the logo's `mark`, so changes there show here too.
 */
import { mark } from '../logos/mark';
import { createIcon } from './createIcon';

export const Kv = createIcon('Kv', { shape: mark.letter + mark.nut });
