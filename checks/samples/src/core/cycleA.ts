/*
 * Starts a cycle with `cycleB`, and `no-cycle` reports both files.
 */
import { b } from '@/core/cycleB';

export const a = () => b;
