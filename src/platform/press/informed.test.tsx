import { act, renderHook } from '@testing-library/react-native';
import { useInformed } from './index';
import { noteUndrawn } from './undrawn';

test('a press that comes together with the last letter of a field knows it', async () => {
  const sent: string[] = [];
  const { result, rerender } = renderHook((text: string) => useInformed<void>(() => sent.push(text)), {
    initialProps: '9410',
  });
  noteUndrawn();
  result.current?.();
  rerender('94107');
  await act(async () => {});
  result.current?.();
  expect(sent).toEqual(['94107', '94107']);
});
