import { useEffect, useSyncExternalStore } from 'react';
import { Alert } from 'react-native';
import { addAlertListener, getCurrentAlert, pressAlertButton } from './alertQueue';
import type { AlertPlatform } from './types';

export { showAlert } from './alertQueue';

/** Android shows one alert. A second would take the first away, and whoever waits for its answer would wait for ever. */
export const AlertHost: AlertPlatform['AlertHost'] = () => {
  const alert = useSyncExternalStore(addAlertListener, getCurrentAlert);
  useEffect(() => {
    if (!alert) return;
    const buttons = alert.buttons.map((button) => ({ ...button, onPress: () => pressAlertButton(button) }));
    Alert.alert(alert.title, alert.message, buttons);
  }, [alert]);
  return null;
};
