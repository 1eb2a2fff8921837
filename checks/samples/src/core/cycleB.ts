/*
 * Closes the cycle with `cycleA`, here through a relative path.
 */
import { a } from './cycleA';

export const b = () => a;
