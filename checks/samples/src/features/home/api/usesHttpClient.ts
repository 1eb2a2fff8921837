/*
 * Breaks `no-restricted-imports`, because a feature's `api` folder imports axios directly.
 */
import { isAxiosError } from 'axios';

export const isFailure = isAxiosError;
