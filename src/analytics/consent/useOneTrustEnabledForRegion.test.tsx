/*
 * Renders the hook under a Provider with the real store, and compares its value before and after
 * the consent manager is marked as started.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setAppState } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { OneTrust } from '@/platform/vendors/oneTrust';
import { useOneTrustEnabledForRegion } from './useOneTrustEnabledForRegion';

/**
 * Lower case on purpose of the comparison: the row using it has the region code `TX`.
 */
const texas = { States: { us: ['tx'] } };

test.each([
  [{ RuleSet: [{ Global: true }] }, true],
  [{ RuleSet: [{ Global: true }, { States: { us: ['ca'] } }], regionCode: 'TX' }, false],
  [{ RuleSet: [{ States: { us: ['CA'] } }, texas], regionCode: 'TX' }, true],
  [{ RuleSet: [], regionCode: 'TX' }, false],
])('%j gives %s once the consent manager has started', async (info, isEnabled) => {
  jest.spyOn(OneTrust, 'getDomainInfo').mockResolvedValue(JSON.stringify(info));
  // The store outlives each row, so the flag that the previous row left at true is put back first.
  store.dispatch(setAppState({ oneTrustInitialized: false }));
  const { result } = renderHook(useOneTrustEnabledForRegion, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current).toBe(false);
  // The async `act` lets pending promises and the updates they cause settle before the value is
  // read.
  await act(async () => store.dispatch(setAppState({ oneTrustInitialized: true })));
  expect(result.current).toBe(isEnabled);
});
