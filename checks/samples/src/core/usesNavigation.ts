/*
 * Breaks `no-restricted-imports`, because core code imports from the navigation.
 */
import { App } from '@/navigation/App';

export const root = App;
