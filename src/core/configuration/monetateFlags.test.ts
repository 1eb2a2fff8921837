/*
 * Checks how the answers of the personalisation service add up in the store. The tests run the
 * real action creator, reducer and selectors together, without a store.
 */
import {
  getACESEndpointsEnabled,
  getDealsFlowEnabled,
  getMonetateFlagsInitialized,
  getSwapDealsEnabled,
  initialState,
  monetateFlagsReducer,
  setMonetateFlagsState,
  type MonetateFlags,
} from './monetateFlags';

/**
 * Each argument is one answer, applied in order to the initial state. No arguments means that no
 * answer has come yet.
 */
const decide = (...decisions: MonetateFlags[]) => ({
  monetateFlags: decisions.map(setMonetateFlagsState).reduce(monetateFlagsReducer, initialState),
});

test('later flags are merged with earlier ones and may switch them off', () => {
  const both = decide({ useACESEndpoints: true }, { useDealsFlow: true });
  expect([getACESEndpointsEnabled(both), getDealsFlowEnabled(both)]).toEqual([true, true]);

  // The explicit false replaces the earlier true, while the deals flag, absent from the last
  // answer, stays on.
  const off = decide({ useACESEndpoints: true }, { useDealsFlow: true }, { useACESEndpoints: false });
  expect([getACESEndpointsEnabled(off), getDealsFlowEnabled(off)]).toEqual([false, true]);
});

test('the flags are initialized after any answer, even an empty one', () => {
  expect(getMonetateFlagsInitialized(decide())).toBe(false);
  expect(getMonetateFlagsInitialized(decide({}))).toBe(true);
  // The action creator writes `initialized` after the service's own fields, so a false from the
  // service can't win.
  expect(getMonetateFlagsInitialized(decide({ initialized: false }))).toBe(true);
  expect(getSwapDealsEnabled(decide({}))).toBe(false);
});
