import { Alert } from 'react-native';
import type { AlertPlatform } from './types';

export const showAlert: AlertPlatform['showAlert'] = (title, message, buttons) =>
  // With an empty list there would be nothing to press.
  Alert.alert(title, message, buttons?.length ? buttons : undefined);

export const AlertHost: AlertPlatform['AlertHost'] = () => null;
