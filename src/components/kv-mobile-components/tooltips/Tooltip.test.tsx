import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useContext } from 'react';
import { Keyboard, type KeyboardEvent, Text } from 'react-native';
import { Tooltip, TooltipContext } from './Tooltip';
import { ToolTipGotItLink, TooltipTrigger } from './tooltipParts';

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const pressTrigger = () => user.press(screen.getByTestId('tooltip-trigger'));
const trigger = (
  <TooltipTrigger>
    <Text>Why?</Text>
  </TooltipTrigger>
);

const isKeyboardVisible = jest.spyOn(Keyboard, 'isVisible');
const listen = jest.spyOn(Keyboard, 'addListener');
const hideKeyboard = () => {
  isKeyboardVisible.mockReturnValue(false);
  act(() => listen.mock.lastCall?.[1]({} as KeyboardEvent));
};

test('the trigger opens the tooltip, and its link closes it', async () => {
  render(<Tooltip content={<ToolTipGotItLink />}>{trigger}</Tooltip>);
  await pressTrigger();
  await user.press(screen.getByText('Got it'));
  expect(screen.queryByText('Got it')).toBeNull();
});

test('a controlled tooltip only reports that it should open or close', async () => {
  const setVisibility = jest.fn();
  const tooltip = (isVisible: boolean) => (
    <Tooltip content={<ToolTipGotItLink />} isVisible={isVisible} setToolTipVisibility={setVisibility}>
      {trigger}
    </Tooltip>
  );
  const { rerender } = render(tooltip(false));
  await pressTrigger();
  expect(screen.queryByText('Got it')).toBeNull();
  rerender(tooltip(true));
  await user.press(screen.getByText('Got it'));
  expect(setVisibility.mock.calls).toEqual([[true], [false]]);
});

test('while the keyboard is open, the trigger only closes it, and another request to open the tooltip waits for that', async () => {
  const Other = () => {
    const tooltip = useContext(TooltipContext);
    return <Text onPress={() => tooltip?.toggleToolTip(true)}>Explain</Text>;
  };
  render(
    <Tooltip content={<Text>Because</Text>}>
      {trigger}
      <Other />
    </Tooltip>,
  );
  isKeyboardVisible.mockReturnValue(true);
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await pressTrigger();
  expect(dismiss).toHaveBeenCalledTimes(1);
  hideKeyboard();
  expect(screen.queryByText('Because')).toBeNull();

  isKeyboardVisible.mockReturnValue(true);
  await user.press(screen.getByText('Explain'));
  expect(screen.queryByText('Because')).toBeNull();
  hideKeyboard();
  expect(screen.getByText('Because')).toBeOnTheScreen();
});
