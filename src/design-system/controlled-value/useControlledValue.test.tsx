import { act, renderHook } from '@testing-library/react-native';
import { useControlledValue } from './useControlledValue';

type Owner = Parameters<typeof useControlledValue<number | null>>[0];

const setUp = (owner: Owner) =>
  renderHook((props: Owner) => useControlledValue<number | null>(props, 7), { initialProps: owner });

it('starts from what it is given', () => {
  const starts: [Owner, number | null][] = [
    [{}, 7],
    [{ defaultValue: null }, 7],
    [{ defaultValue: 0 }, 0],
    [{ value: 0, defaultValue: 3 }, 0],
    [{ value: null, defaultValue: 3 }, null],
  ];
  expect(starts.map(([owner]) => setUp(owner).result.current[0])).toEqual(starts.map(([, shown]) => shown));
});

it('shows a change at once only when nobody else owns the value', () => {
  const told = jest.fn();
  const { result, rerender } = setUp({ defaultValue: 1, onValueChange: told });
  act(() => result.current[1](2));
  expect(result.current[0]).toBe(2);

  rerender({ value: 5, onValueChange: told });
  act(() => result.current[1](6));
  expect(result.current[0]).toBe(5);
  expect(told.mock.calls).toEqual([[2], [6]]);

  rerender({ defaultValue: 9 });
  expect(result.current[0]).toBe(2);
});
