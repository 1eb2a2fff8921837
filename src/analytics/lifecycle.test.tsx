import { renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from '@/platform/app-state/types';
import { TealiumModule } from '@/platform/vendors/tealium';
import { useTealiumLifecycleTracking } from './lifecycle';

let tell: (state: AppStateStatus) => void;
jest.mock('@/platform/app-state', () => ({
  getAppState: () => 'active',
  addAppStateListener: (listener: typeof tell) => {
    tell = listener;
    return () => {};
  },
}));

test('going to the background and coming back are told once each', () => {
  const told: unknown[] = [];
  jest.spyOn(TealiumModule, 'trackSleep').mockImplementation((data) => told.push('sleep', data));
  jest.spyOn(TealiumModule, 'trackWake').mockImplementation((data) => told.push('wake', data));
  renderHook(useTealiumLifecycleTracking);
  for (const state of ['active', 'inactive', 'background', 'active', 'background'] as const) tell(state);
  const data = { humanCookie: 'Human' };
  expect(told).toEqual(['sleep', data, 'wake', data, 'sleep', data]);
});
