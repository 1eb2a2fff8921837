import { Linking } from 'react-native';
import { ignoreSecondTap } from '../press/doubleTap';
import type { LinksPlatform } from './types';

export const openUrl: LinksPlatform['openUrl'] = async (url) => {
  ignoreSecondTap();
  await Linking.openURL(url);
};
export const openSettings: LinksPlatform['openSettings'] = () => Linking.openSettings();
export const getInitialUrl: LinksPlatform['getInitialUrl'] = () => Linking.getInitialURL();
export const setAddressBar: LinksPlatform['setAddressBar'] = () => {};

export const initialUrlTimeout: LinksPlatform['initialUrlTimeout'] = 2000;

export const addUrlListener: LinksPlatform['addUrlListener'] = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
