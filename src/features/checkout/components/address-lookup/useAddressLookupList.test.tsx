/*
 * Checks that an address which finishes loading late reaches `onAddressSelect` only if the typed
 * text is still the same. Each row presses a suggestion, renders the hook again with the row's
 * text while the request is pending, and then lets the request answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { fetchAddressData, fetchAddressPossibilities } from '../../api/addressLookupApi';
import { useAddressLookupList } from './useAddressLookupList';

jest.mock('../../api/addressLookupApi');

const farnam = { address1: '1402 Farnam St', address2: '', city: 'Omaha', state: 'NE', postalCode: '68102' };

test.each([
  ['nothing', '1402 F', '', [[farnam]]],
  ['another street', '99 Oak Rd', '', []],
  ['another city', '1402 F', 'Lincoln', []],
])('an address that loads late, after typing %s', async (_, addressQuery, otherLines, chosen) => {
  jest.mocked(fetchAddressPossibilities).mockResolvedValue([]);
  // A promise runs its executor at once, so this placeholder is replaced by the real `resolve` as
  // soon as the mock is set up, and the test decides when the address arrives.
  let answer = (_address: typeof farnam) => {};
  jest.mocked(fetchAddressData).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const onAddressSelect = jest.fn();
  const form = { addressQuery: '1402 F', otherLines: '', hide: false, onAddressSelect };
  const { result, rerender } = renderHook(useAddressLookupList, { initialProps: form });

  const press = result.current.onAddressPress({ Id: '1', Type: 'Address', Text: '' });
  rerender({ ...form, addressQuery, otherLines });
  await act(async () => {
    answer(farnam);
    await press;
  });
  expect(onAddressSelect.mock.calls).toEqual(chosen);
});
