import { useEffect, useSyncExternalStore } from 'react';
import { Alert } from 'react-native';
import { useAppState } from '../app-state/useAppState';
import { ignoreSecondTap, registerTap } from '../press/doubleTap';
import { addAlertListener, getCurrentAlert, pressAlertButton } from './alertQueue';
import type { AlertPlatform } from './types';

export { showAlert, showImportantAlert } from './alertQueue';

/** As much as fits where letters are large. */
const MAX_TITLE_LENGTH = 40;

/** Android cuts a title off after its second line, and shows the whole of a message. */
const toTexts = (title: string, message?: string) =>
  title.length > MAX_TITLE_LENGTH
    ? (['Kestrova', message ? `${title}\n\n${message}` : title] as const)
    : ([title, message] as const);

/** The app hears neither of a tap on an alert nor where it was, but the second one reaches what lies behind. */
function noteUnheardTap() {
  registerTap({ at: performance.now(), x: NaN, y: NaN });
  ignoreSecondTap();
}

/**
 * Android shows one alert. A second would take the first away, and whoever waits for its answer would wait for ever.
 * One that comes while another app is in front is lost, so each is shown when the customer is back.
 */
export const AlertHost: AlertPlatform['AlertHost'] = () => {
  const alert = useSyncExternalStore(addAlertListener, getCurrentAlert);
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!alert || !isActive) return;
    const buttons = alert.buttons.map((button) => ({
      ...button,
      onPress: () => {
        noteUnheardTap();
        pressAlertButton(button);
      },
    }));
    Alert.alert(...toTexts(alert.title, alert.message), buttons);
  }, [alert, isActive]);
  return null;
};
