import { useAppSelector } from '@/core/store/hooks';

/** Known since the launch: a screen that asked for it itself would first be drawn without, and then move. */
export const useOneTrustEnabledForRegion = (): boolean => useAppSelector(({ app }) => app.isConsentAsked);
