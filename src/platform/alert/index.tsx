import { useEffect, useSyncExternalStore } from 'react';
import { Alert } from 'react-native';
import { useAppState } from '../app-state/useAppState';
import { ignoreSecondTap, registerTap } from '../press/doubleTap';
import { addAlertListener, getCurrentAlert, pressAlertButton } from './alertQueue';
import type { AlertPlatform } from './types';

export { showAlert, showImportantAlert } from './alertQueue';

/** Fits on two lines even with a large font. */
const MAX_TITLE_LENGTH = 40;

/** Android truncates a title after two lines, but shows the whole message. */
const toTexts = (title: string, message?: string) =>
  title.length > MAX_TITLE_LENGTH
    ? (['Kestrova', message ? `${title}\n\n${message}` : title] as const)
    : ([title, message] as const);

/** The app gets no event for a tap on a system alert. This keeps the second tap of a double tap from the screen behind it. */
function ignoreTapBehindAlert() {
  registerTap({ at: performance.now(), x: NaN, y: NaN });
  ignoreSecondTap();
}

/**
 * Android shows one alert at a time: a second one would replace the first, whose caller would wait forever.
 * An alert shown in the background is lost, so alerts wait until the app is active.
 */
export const AlertHost: AlertPlatform['AlertHost'] = () => {
  const alert = useSyncExternalStore(addAlertListener, getCurrentAlert);
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!alert || !isActive) return;
    const buttons = alert.buttons.map((button) => ({
      ...button,
      onPress: () => {
        ignoreTapBehindAlert();
        pressAlertButton(button);
      },
    }));
    Alert.alert(...toTexts(alert.title, alert.message), buttons);
  }, [alert, isActive]);
  return null;
};
