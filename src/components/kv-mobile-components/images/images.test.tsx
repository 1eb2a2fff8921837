import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { saveToKeyStore } from '@/core/environment/keyStore';
import KVImage from './KVImage';
import { KVSimpleImage } from './KVSimpleImage';

jest.mock('@/analytics/reporting/notifyAboutError', () => ({ notifyAboutError: jest.fn() }));
const mockSecrets = new Map<string, string>();
jest.mock('@/platform/secure-store', () => ({
  getSecureItem: async (_service: string, key: string) => mockSecrets.get(key) ?? null,
  setSecureItem: async (_service: string, key: string, text: string) => void mockSecrets.set(key, text),
}));

const shown = () => screen.UNSAFE_getByType(Image).props;
const pass = () => act(() => jest.advanceTimersByTimeAsync(0));

test.each([
  ['https://images.kestrova.example/1.png', 'JSESSIONID=1'],
  ['https://pictures.example/1.png?from=www.kestrova.example', undefined],
  ['http://images.kestrova.example/1.png', undefined],
  ['https://images.kestrova.example.pictures.example/1.png', undefined],
])('%s is asked for with the cookies %s', async (uri, cookies) => {
  await saveToKeyStore('COOKIES', 'JSESSIONID=1');
  render(<KVImage source={{ uri }} />);
  expect(shown().source).toEqual({ uri });
  await pass();
  expect(shown().source.headers).toMatchObject({ 'X-Requested-By': 'KestrovaAndroid' });
  expect(shown().source.headers.Cookie).toBe(cookies);
});

test('the headers of one picture never go to the next', async () => {
  await saveToKeyStore('COOKIES', 'JSESSIONID=1');
  render(<KVImage source={{ uri: 'https://images.kestrova.example/1.png' }} />);
  await pass();
  const elsewhere = { uri: 'https://pictures.example/2.png' };
  screen.rerender(<KVImage source={elsewhere} />);
  expect(shown().source).toEqual(elsewhere);
  await pass();
  expect(shown().source.headers.Cookie).toBeUndefined();

  const own = require('../assets/images/warning.png');
  screen.rerender(<KVImage source={own} />);
  await pass();
  expect(shown().source).toBe(own);
});

test('a picture that fails makes way for a drawing, and is reported', () => {
  const uri = 'https://pictures.example/car.png';
  render(<KVSimpleImage source={{ uri }} resizeMode="cover" testID="car" />);
  fireEvent(screen.getByTestId('car'), 'error', { nativeEvent: {} });
  expect(notifyAboutError).toHaveBeenCalledWith(`KVSimpleImage: ${uri} Unknown error occurs `, {
    url: uri,
    error: 'Unknown error occurs',
  });
  expect(shown()).toMatchObject({ resizeMode: 'cover', testID: 'car' });
  expect(shown().source).toEqual(require('../assets/images/img-coming-soon.png'));
});
