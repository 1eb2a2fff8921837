import { useAppState } from '@/platform/app-state/useAppState';

/** For what is written by the clock: draws it anew when the customer comes back to the app, maybe on another day. */
export const useClock = (): void => void useAppState();
