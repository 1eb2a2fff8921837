/*
 * Presses links and records the opened addresses and the calls of `onPress` in one list, which
 * also proves their order. `openUrl` is mocked, so no address reaches the system.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { openUrl } from '@/platform/links';
import { LinkButton } from './LinkButton';
import LinkText from './LinkText';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn() }));

/**
 * The mock and `press` both push to this array, so it is emptied in place before each test.
 */
const calls: string[] = [];
const press = () => void calls.push('press');
beforeEach(() => {
  calls.length = 0;
  jest.mocked(openUrl).mockImplementation(async (url) => void calls.push(url));
});

// The button is pressed on its inner text. A single "press" in the list shows that the text and
// the touchable around it don't both handle it.
test.each([
  ['a text', <LinkText key="" title="Call" linkTo="tel:1" onPress={press} />, ['tel:1', 'press']],
  ['a text that is switched off', <LinkText key="" title="Call" linkTo="tel:1" onPress={null} />, []],
  [
    'a button, pressed on its text',
    <LinkButton key="" title="Call" linkTo="tel:1" onPress={press} />,
    ['tel:1', 'press'],
  ],
])('pressing %s opens the address and calls `onPress`, once each', async (_, link, expected) => {
  render(link);
  await userEvent.setup().press(screen.getByText('Call'));
  expect(calls).toEqual(expected);
});

test("a link whose address can't be opened still calls `onPress`", async () => {
  // Replaces the mock that records addresses, so only "press" can appear in the list.
  jest.mocked(openUrl).mockRejectedValue(new Error('no telephone'));
  render(<LinkButton title="Call" accessibilityLabel="Call the store" linkTo="tel:1" onPress={press} />);
  await userEvent.setup().press(screen.getByRole('link', { name: 'Call the store' }));
  expect(calls).toEqual(['press']);
});
