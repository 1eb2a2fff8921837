/*
 * Feeds a series of app states to the lifecycle hook through a mocked listener and records the
 * sleep and wake reports in order.
 */
import { renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from '@/platform/app-state/types';
import { TealiumModule } from '@/platform/vendors/tealium';
import { useTealiumLifecycleTracking } from './lifecycle';

/**
 * Holds the listener that the hook registers in its effect, so it can be called only after
 * renderHook.
 */
let notify: (state: AppStateStatus) => void;
jest.mock('@/platform/app-state', () => ({
  getAppState: () => 'active',
  addAppStateListener: (listener: typeof notify) => {
    notify = listener;
    return () => {};
  },
}));

test('going to the background and returning are reported once each', () => {
  const calls: unknown[] = [];
  jest.spyOn(TealiumModule, 'trackSleep').mockImplementation((data) => calls.push('sleep', data));
  jest.spyOn(TealiumModule, 'trackWake').mockImplementation((data) => calls.push('wake', data));
  renderHook(useTealiumLifecycleTracking);
  // The hook starts as active, so the first state reports nothing. 'inactive' already counts as
  // sleep, which is why the 'background' after it adds no second report.
  for (const state of ['active', 'inactive', 'background', 'active', 'background'] as const) notify(state);
  const data = { humanCookie: 'Human' };
  expect(calls).toEqual(['sleep', data, 'wake', data, 'sleep', data]);
});
