import type { ComponentType } from 'react';
import { DeviceEventEmitter, Keyboard, TextInput } from 'react-native';
import * as controller from 'react-native-keyboard-controller';
import { addAppStateListener } from '../app-state';
import type { KeyboardAwareScrollViewProps, KeyboardPlatform } from './types';

export const KeyboardProvider: KeyboardPlatform['KeyboardProvider'] = controller.KeyboardProvider;

const AwareScrollView = controller.KeyboardAwareScrollView as ComponentType<
  KeyboardAwareScrollViewProps & { disableScrollOnKeyboardHide: boolean }
>;

/**
 * When the keyboard hides, the library would scroll back to the previous position: away from the button that
 * the customer has scrolled to, or from content that has come into view since.
 */
export const KeyboardAwareScrollView: KeyboardPlatform['KeyboardAwareScrollView'] = (props) => (
  <AwareScrollView disableScrollOnKeyboardHide {...props} />
);

/** On a phone, a press focuses only fields. All other focus comes from a keyboard. */
export const isKeyboardFocus: KeyboardPlatform['isKeyboardFocus'] = () => true;

/** `focus()` does nothing when the field has the focus already, even if the keyboard is hidden. */
export const openKeyboard: KeyboardPlatform['openKeyboard'] = (input) =>
  input?.isFocused() ? controller.KeyboardController.setFocusTo('current') : input?.focus();

export const getFocusedField: KeyboardPlatform['getFocusedField'] = () =>
  TextInput.State.currentlyFocusedInput();

export const useKeyboardHeight: KeyboardPlatform['useKeyboardHeight'] = () =>
  controller.useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));

export const useIsKeyboardShown: KeyboardPlatform['useIsKeyboardShown'] = () =>
  controller.useKeyboardState(({ isVisible }) => isVisible);

/** After this time, a keyboard that comes back with the app is visible. */
const RETURN_MS = 1000;

/** The library misses that the keyboard was hidden while the app was in the background. Pages would keep space for it. */
function reportHiddenKeyboard() {
  if (Keyboard.isVisible() || !controller.KeyboardController.isVisible()) return;
  DeviceEventEmitter.emit('KeyboardController::keyboardDidHide', {
    ...controller.KeyboardController.state(),
    height: 0,
  });
}
addAppStateListener((state) => {
  if (state === 'active') setTimeout(reportHiddenKeyboard, RETURN_MS);
});
