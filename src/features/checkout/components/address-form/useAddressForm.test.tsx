/*
 * Checks the order of events that matters for a late profile: it may replace untouched values, but
 * not typed ones.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { UPDATE_ADDRESS_INFO } from '@/core/constants';
import { store } from '@/core/store/store';
import { initialState } from '@/core/session/userSlice';
import { useAddressForm } from './useAddressForm';

/**
 * The hook selects the profile from the store, so it needs the provider. This is the app's own
 * store, and dispatched addresses stay in it.
 */
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a profile that loads late fills the form, but doesn’t overwrite what was typed', () => {
  const { result } = renderHook(() => useAddressForm(), { wrapper });
  const readHome = (address1: string) =>
    act(
      () =>
        void store.dispatch({
          type: UPDATE_ADDRESS_INFO,
          payload: { ...initialState.homeAddressInfo, address1 },
        }),
    );
  // The values still equal the initial ones, so the hook resets the form.
  readHome('1816 N 49th Ave');
  expect(result.current.values.address1).toBe('1816 N 49th Ave');
  // From here the values differ from the last profile content, so the next address is noted but
  // not filled in.
  act(() => result.current.change({ address1: '1402 Farnam St' }));
  readHome('24 Oakland Ave');
  expect(result.current.values.address1).toBe('1402 Farnam St');
});
