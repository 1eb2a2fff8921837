import { act, renderHook } from '@testing-library/react-native';
import { useDebouncedState } from './useDebouncedState';
import { useFormFields } from './useFormFields';
import { useFormReset } from './useFormReset';

test('useFormFields creates one ref for each field, and keeps them until the group changes', () => {
  const { result, rerender } = renderHook((formGroup: string) => useFormFields({ formGroup }), {
    initialProps: 'ADDRESSFIELDS',
  });
  const first = result.current;
  const fields = first.flat();
  expect(fields.map(({ name }) => name)).toEqual(['address1', 'address2', 'city', 'state', 'postalCode']);
  expect(new Set(fields.map(({ ref }) => ref)).size).toBe(5);
  expect(first[3]).toHaveLength(2);

  rerender('ADDRESSFIELDS');
  expect(result.current).toBe(first);
  rerender('toString');
  expect(result.current).toEqual([]);
});

test('useFormReset resets the form once each time the trigger becomes true', () => {
  const form = { reset: jest.fn() };
  const { rerender } = renderHook(
    ({ triggerReset, name }: { triggerReset: boolean; name: string }) =>
      useFormReset({ initialValues: { name }, formikRef: { current: form }, triggerReset }),
    { initialProps: { triggerReset: true, name: 'Ann' } },
  );
  rerender({ triggerReset: true, name: 'Bo' });
  rerender({ triggerReset: false, name: 'Bo' });
  rerender({ triggerReset: true, name: 'Cy' });
  expect(form.reset.mock.calls).toEqual([[{ name: 'Ann' }], [{ name: 'Cy' }]]);
});

test('useDebouncedState debounces quick changes', () => {
  const { result } = renderHook(() => useDebouncedState(''));
  for (const text of ['b', 'br', 'bra']) {
    act(() => result.current[2](text));
    act(() => jest.advanceTimersByTime(499));
    expect(result.current.slice(0, 2)).toEqual([text, '']);
  }
  act(() => jest.advanceTimersByTime(1));
  expect(result.current[1]).toBe('bra');
});
