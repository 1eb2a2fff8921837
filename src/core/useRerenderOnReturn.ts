import { useAppState } from '@/platform/app-state/useAppState';

/** For texts that depend on the time: renders again when the app comes back, maybe on another day. */
export const useRerenderOnReturn = (): void => void useAppState();
