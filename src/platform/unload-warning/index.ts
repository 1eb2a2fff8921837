import type { UnloadWarningPlatform } from './types';

export const useUnloadWarning: UnloadWarningPlatform['useUnloadWarning'] = () => {};
