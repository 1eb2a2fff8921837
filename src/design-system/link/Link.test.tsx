/*
 * Checks what a press on a link does, which element receives which styles, and that a link has no
 * font size of its own by default. The press test runs once for a link alone and once for a link
 * in a sentence, because Actionable renders a pressable for the first and a nested text for the
 * second.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openUrl } from '@/platform/links';
import { Link } from './Link';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn() }));

const href = 'https://example.com/rules';
const renderAlone = (link: React.ReactElement) => link;
const renderInSentence = (link: React.ReactElement) => <Text style={{ fontSize: 12 }}>See the {link}.</Text>;

// Both runs of the press test share one `openUrl` mock. A call left over from the first would
// break the exact list of calls expected in the second.
afterEach(() => jest.clearAllMocks());

it.each([
  ['alone', renderAlone],
  ['in a sentence', renderInSentence],
])('a link %s calls `onPress`, else opens its address, and does nothing while disabled', (_, wrap) => {
  const onPress = jest.fn();
  const { rerender } = render(wrap(<Link onPress={onPress}>rules</Link>));
  fireEvent.press(screen.getByText('rules'));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(wrap(<Link href={href}>rules</Link>));
  fireEvent.press(screen.getByText('rules'));
  expect(jest.mocked(openUrl).mock.calls).toEqual([[href]]);

  rerender(
    wrap(
      <Link disabled onPress={onPress}>
        rules
      </Link>,
    ),
  );
  fireEvent.press(screen.getByText('rules'));
  // Still the one call from the first press, so the disabled link added none.
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('applies text styles to the text, and the other styles to the layout', () => {
  render(
    <Link size="small" style={{ fontWeight: 'bold', marginTop: 8 }}>
      Remove
    </Link>,
  );
  expect(screen.getByText('Remove')).toHaveStyle({
    fontSize: 14,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
  });
  // The test ID is on the pressable around the text, which takes the margin.
  expect(screen.getByTestId('qz-link')).toHaveStyle({ marginTop: 8 });
});

it('takes the font size of the text around it', () => {
  render(renderInSentence(<Link>rules</Link>));
  expect(screen.getByText('rules')).not.toHaveStyle({ fontSize: expect.anything() });
});
