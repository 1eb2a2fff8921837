/*
 * Checks the banner by itself, without a provider: first its accessible name, then its buttons and
 * their handlers. Both tests run through a table of props and expected results, and `screen`
 * refers to the latest render. One mock serves as the handler of both buttons, so its calls are
 * cleared before each case.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { Notification, type NotificationProps } from './Notification';

const press = jest.fn();

it('has an accessible name with its type, title and text', () => {
  // An empty title leaves no stray comma, and an element as the text leaves the name to the
  // content.
  const cases: [NotificationProps, string][] = [
    [{ type: 'error', title: 'Sorry', text: 'Try again' }, 'error notification, Sorry, Try again'],
    [{ type: 'high-alert', title: '', text: 'Recall' }, 'high-alert notification, Recall'],
    [{ type: 'success', title: 'Saved' }, 'success notification, Saved'],
    [{ type: 'error', text: <Text>Sign in</Text> }, 'Sign in'],
    [{ type: 'info', text: 'New', attributes: { 'aria-label': 'News' } }, 'News'],
  ];
  for (const [props, name] of cases) {
    render(<Notification {...props} />);
    expect(screen.getByTestId('qz-notification')).toHaveAccessibleName(name);
  }
});

it('shows only the buttons that have a handler', () => {
  const cases: [NotificationProps, string[]][] = [
    [{ ctaLabel: 'Undo' }, []],
    [{ ctaOnPress: press, ctaLabel: '' }, []],
    [{ ctaOnPress: press, ctaLabel: 'Undo' }, ['Undo']],
    [{ onClose: press }, ['Close']],
    [
      { onClose: press, closeButtonTitle: 'Dismiss', ctaOnPress: press, ctaLabel: 'Undo' },
      ['Undo', 'Dismiss'],
    ],
  ];
  for (const [props, names] of cases) {
    press.mockClear();
    render(<Notification type="snack-bar" text="Removed" {...props} />);
    const buttons = screen.queryAllByRole('button');
    expect(buttons.map((button) => button.props.accessibilityLabel as string)).toEqual(names);
    buttons.forEach((button) => fireEvent.press(button));
    // Expects one call without arguments for each button: two buttons give [[], []], and no
    // buttons give [].
    expect(press.mock.calls).toEqual(names.map(() => []));
  }
});
