import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CollapsibleSection } from './CollapsibleSection';
import { KVPressableCard } from './KVCard';
import { KVRadioButton } from './KVRadioButton';

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

test('a radio button reports the opposite of its state, unless it is disabled', async () => {
  const onPress = jest.fn();
  const { rerender } = render(<KVRadioButton active onPress={onPress} />);
  await user.press(screen.getByRole('radio', { checked: true }));
  rerender(<KVRadioButton active disabled onPress={onPress} />);
  await user.press(screen.getByRole('radio'));
  expect(onPress.mock.calls).toEqual([[false]]);
});

test('a section shows its content while it is selected and enabled', () => {
  const section = (isSelected: boolean, disabled = false) => (
    <CollapsibleSection isSelected={isSelected} disabled={disabled} renderHeader={() => <Text>Card</Text>}>
      <Text>Visa</Text>
    </CollapsibleSection>
  );
  const { rerender } = render(section(true));
  expect(screen.getByRole('button', { selected: true, expanded: true })).toBeOnTheScreen();
  expect(screen.getByText('Visa')).toBeOnTheScreen();
  for (const hidden of [section(false), section(true, true)]) {
    rerender(hidden);
    expect(screen.getByRole('button', { selected: false, expanded: false })).toBeOnTheScreen();
    expect(screen.queryByText('Visa')).toBeNull();
  }
});

test('a card is a button only if it has a press handler', () => {
  const { rerender } = render(<KVPressableCard onPress={() => {}} accessibilityLabel="My store" />);
  expect(screen.getByRole('button', { name: 'My store' })).toBeOnTheScreen();
  rerender(<KVPressableCard accessibilityLabel="My store" />);
  expect(screen.queryByRole('button')).toBeNull();
});
