import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { PressGuard } from '.';

test.each([
  ['sees the change', '94107', ['94107']],
  ['does nothing if the change has disabled the button', '', []],
])('a press that is delivered together with the last change of a field %s', async (_, text, expected) => {
  const sent: string[] = [];
  const createForm = (typed: string) => (
    <PressGuard>
      <Text>Field</Text>
      <Button disabled={!typed} onPress={() => sent.push(typed)}>
        Send
      </Button>
    </PressGuard>
  );
  const { rerender } = render(createForm('9410'));
  fireEvent(screen.getByText('Field'), 'change');
  fireEvent.press(screen.getByText('Send'));
  rerender(createForm(text));
  await act(async () => {});
  expect(sent).toEqual(expected);
});
