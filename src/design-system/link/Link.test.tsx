import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openUrl } from '@/platform/links';
import { Link } from './Link';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn() }));

const href = 'https://example.com/rules';
const alone = (link: React.ReactElement) => link;
const inSentence = (link: React.ReactElement) => <Text style={{ fontSize: 12 }}>See the {link}.</Text>;

afterEach(() => jest.clearAllMocks());

it.each([
  ['alone', alone],
  ['in a sentence', inSentence],
])('%s, it calls its owner, else opens its address, and rests while disabled', (_, place) => {
  const onPress = jest.fn();
  const { rerender } = render(place(<Link onPress={onPress}>rules</Link>));
  fireEvent.press(screen.getByText('rules'));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(place(<Link href={href}>rules</Link>));
  fireEvent.press(screen.getByText('rules'));
  expect(jest.mocked(openUrl).mock.calls).toEqual([[href]]);

  rerender(
    place(
      <Link disabled onPress={onPress}>
        rules
      </Link>,
    ),
  );
  fireEvent.press(screen.getByText('rules'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('gives the text what is of the text, and the rest to the layout', () => {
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
  expect(screen.getByTestId('qz-link')).toHaveStyle({ marginTop: 8 });
});

it('has the size of the sentence it stands in', () => {
  render(inSentence(<Link>rules</Link>));
  expect(screen.getByText('rules')).not.toHaveStyle({ fontSize: expect.anything() });
});
