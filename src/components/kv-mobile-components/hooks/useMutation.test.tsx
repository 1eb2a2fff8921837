import { act, renderHook } from '@testing-library/react-native';
import { useMutation } from './useMutation';

test('a second call is ignored while the action runs, and the result is in the state and in the callback', async () => {
  let finish: (receipt: string) => void = () => {};
  const order = jest.fn((_cart: string) => new Promise<string>((resolve) => (finish = resolve)));
  const onSuccess = jest.fn();
  const { result } = renderHook(() => useMutation(order, { onSuccess }));

  act(() => {
    void result.current.mutate('cart');
    void result.current.mutate('cart');
  });
  expect(result.current.isLoading).toBe(true);
  await act(async () => finish('receipt'));
  expect(order).toHaveBeenCalledTimes(1);
  expect(onSuccess.mock.calls).toEqual([['receipt', ['cart']]]);
  expect(result.current).toMatchObject({ data: 'receipt', isSuccess: true, isLoading: false, error: null });

  act(() => result.current.reset());
  expect(result.current).toMatchObject({ data: undefined, isSuccess: undefined });
});

test('`mutate` never rejects, and the next call clears the error', async () => {
  const failure = new Error('Card declined');
  const onError = jest.fn();
  const pay = jest.fn().mockRejectedValueOnce(failure).mockResolvedValue('paid');
  const { result } = renderHook(() => useMutation(pay, { onError }));

  await act(async () => expect(await result.current.mutate()).toBeUndefined());
  expect(result.current).toMatchObject({ isSuccess: false, isLoading: false, error: failure });
  expect(onError.mock.calls).toEqual([[failure]]);

  await act(() => result.current.mutate());
  expect(result.current).toMatchObject({ isSuccess: true, error: null, data: 'paid' });
});
