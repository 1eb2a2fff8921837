import { createElement } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { useValueAfterPress } from './index';

const Message = ({ text }: { text: string }) => useValueAfterPress(text);

test('a value that changes during a press shows after it', async () => {
  let field: ReactTestRenderer | undefined;
  const show = (text: string) =>
    act(async () => {
      const message = createElement(Message, { text });
      if (field) field.update(message);
      else field = create(message);
    });

  await show('17 characters');
  dispatchEvent(new Event('mousedown'));
  await show('Too short');
  expect(field?.toJSON()).toBe('17 characters');
  await act(async () => {
    dispatchEvent(new Event('mouseup'));
    jest.runAllTimers();
  });
  expect(field?.toJSON()).toBe('Too short');
  await show('');
  expect(field?.toJSON()).toBeNull();
});
