import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { setCustomCookie } from '@/core/cookies/cookies';
import { onReconnect } from '@/platform/network-state/onReconnect';
import KVImage, { KVSimpleImage } from './KVImage';

jest.mock('@/analytics/reporting/notifyAboutError', () => ({ notifyAboutError: jest.fn() }));
jest.mock('@/platform/network-state/onReconnect', () => ({ onReconnect: jest.fn() }));
jest.mock('@/platform/secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getSecureItem: async (_service: string, key: string) => secrets.get(key) ?? null,
    setSecureItem: async (_service: string, key: string, text: string) => void secrets.set(key, text),
  };
});

const getImageProps = () => screen.UNSAFE_getByType(Image).props;

test("a picture is requested with the app's headers, and with cookies only from the retailer's hosts", async () => {
  await setCustomCookie({ JSESSIONID: '1', model: 'Coupé' });
  const { rerender } = render(<KVImage source={{ uri: 'https://images.kestrova.example/1.png' }} />);
  expect(getImageProps().headers).toMatchObject({
    'X-Requested-By': 'KestrovaAndroid',
    Cookie: 'JSESSIONID=1; model=Coup',
  });
  for (const uri of [
    'https://pictures.example/1.png?from=www.kestrova.example',
    'http://images.kestrova.example/1.png',
    'https://images.kestrova.example.pictures.example/1.png',
  ]) {
    rerender(<KVImage source={{ uri }} />);
    expect(getImageProps()).toMatchObject({
      source: { uri },
      headers: { 'X-Requested-By': 'KestrovaAndroid' },
    });
    expect(getImageProps().headers).not.toHaveProperty('Cookie');
  }
  const bundledPicture = require('../assets/images/warning.png');
  rerender(<KVImage source={bundledPicture} />);
  expect(getImageProps().source).toBe(bundledPicture);
});

test('a product without a picture shows a placeholder', () => {
  render(<KVImage source={{ uri: '' }} />);
  expect(getImageProps().source).toEqual(require('../assets/images/img-coming-soon.png'));
});

test('a picture that fails to load is reported, and shows a placeholder until the network returns', () => {
  const uri = 'https://pictures.example/car.png';
  render(<KVSimpleImage source={{ uri }} resizeMode="cover" testID="car" />);
  fireEvent(screen.getByTestId('car'), 'error', { nativeEvent: {} });
  expect(notifyAboutError).toHaveBeenCalledWith(`KVSimpleImage: ${uri} Unknown error occurs `, {
    url: uri,
    error: 'Unknown error occurs',
  });
  expect(getImageProps()).toMatchObject({ resizeMode: 'cover', testID: 'car' });
  expect(getImageProps().source).toEqual(require('../assets/images/img-coming-soon.png'));

  act(jest.mocked(onReconnect).mock.calls[0]![0]);
  expect(getImageProps().source).toEqual({ uri });
});
