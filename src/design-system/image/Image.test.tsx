/*
 * Checks where `Image` gets its size, when it warns, and what replaces a picture that fails to
 * load.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { Image } from './Image';

/**
 * Silences the expected warnings and records them. The calls are cleared before each test, so
 * `not.toHaveBeenCalled` sees only its own test.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
beforeEach(() => warn.mockClear());

const sized = { uri: 'https://images.test/pad.png', width: 75, height: 75 };

// The round radius is half the side: 75 / 2 = 37.5.
test('an image takes the size of its source, and warns when the source has none', () => {
  const { rerender } = render(<Image source={sized} alt="Brake pad" borderRadius="round" />);
  expect(screen.getByRole('img', { name: 'Brake pad' })).toHaveStyle({
    width: 75,
    height: 75,
    borderRadius: 37.5,
  });
  expect(warn).not.toHaveBeenCalled();

  // The height is given neither as a prop nor by the source.
  rerender(<Image source={{ uri: sized.uri }} alt="Brake pad" width={75} />);
  expect(warn).toHaveBeenCalledWith(
    'Non-local images should have both "width" and "height" defined to be rendered!',
  );
});

test('after a failed load the fallback shows', () => {
  const onError = jest.fn();
  // Renders a new image, whose state starts without a failure, and then reports an error on it.
  // `screen` follows the latest render.
  const failWith = (fallback?: React.ComponentProps<typeof Image>['fallback']) => {
    render(<Image source={sized} alt="Brake pad" fallback={fallback} attributes={{ onError }} />);
    fireEvent(screen.getByRole('img'), 'error');
  };
  failWith(<Text>No picture</Text>);
  expect(screen.getByText('No picture')).toBeVisible();
  expect(screen.queryByRole('img')).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);

  failWith({ uri: 'https://images.test/box.png', width: 50, height: 50 });
  // Only the fallback image has this test ID.
  expect(screen.getByTestId('qz-image')).toHaveProp('source', expect.objectContaining({ width: 50 }));

  // Without a fallback the failed image stays mounted with its source.
  failWith(false);
  expect(screen.getByRole('img')).toHaveProp('source', expect.objectContaining(sized));
});
