/*
 * Breaks `no-restricted-imports`, because it imports from its own folder by alias.
 */
import { readBlocks } from '@/features/home/state/homeBlocks';

export const read = readBlocks;
