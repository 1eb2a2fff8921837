/*
 * Checks which value the hook starts with and who may change it afterwards. `setUp` passes 7 as
 * the fallback, so a 7 means that neither a value nor a usable default was given.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useControlledValue } from './useControlledValue';

type Options = Parameters<typeof useControlledValue<number | null>>[0];

const setUp = (options: Options) =>
  renderHook((props: Options) => useControlledValue<number | null>(props, 7), { initialProps: options });

it('starts with the value, else with the default value, else with the fallback', () => {
  // A null default falls through to 7, while a null `value` stays null, because only undefined
  // makes the hook uncontrolled. Zero counts in both places.
  const starts: [Options, number | null][] = [
    [{}, 7],
    [{ defaultValue: null }, 7],
    [{ defaultValue: 0 }, 0],
    [{ value: 0, defaultValue: 3 }, 0],
    [{ value: null, defaultValue: 3 }, null],
  ];
  expect(starts.map(([options]) => setUp(options).result.current[0])).toEqual(
    starts.map(([, shown]) => shown),
  );
});

it('changes its value itself only when uncontrolled', () => {
  const onValueChange = jest.fn();
  const { result, rerender } = setUp({ defaultValue: 1, onValueChange });
  act(() => result.current[1](2));
  expect(result.current[0]).toBe(2);

  rerender({ value: 5, onValueChange });
  act(() => result.current[1](6));
  expect(result.current[0]).toBe(5);
  expect(onValueChange.mock.calls).toEqual([[2], [6]]);

  // The internal value is still 2: the 6 was only reported while controlled, and a later default
  // is ignored.
  rerender({ defaultValue: 9 });
  expect(result.current[0]).toBe(2);
});
