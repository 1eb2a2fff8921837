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
 * With the keyboard gone, the library would scroll back to where the page was before it came: away from the button that the
 * customer has scrolled to, or from what has been brought into sight since.
 */
export const KeyboardAwareScrollView: KeyboardPlatform['KeyboardAwareScrollView'] = (props) => (
  <AwareScrollView disableScrollOnKeyboardHide {...props} />
);

/** A press gives the focus to nothing but fields. */
export const isKeyboardFocus: KeyboardPlatform['isKeyboardFocus'] = () => true;

/** React Native leaves a field alone that has the focus already. */
export const openKeyboard: KeyboardPlatform['openKeyboard'] = (input) =>
  input?.isFocused() ? controller.KeyboardController.setFocusTo('current') : input?.focus();

export const getFocusedField: KeyboardPlatform['getFocusedField'] = () =>
  TextInput.State.currentlyFocusedInput();

export const useKeyboardHeight: KeyboardPlatform['useKeyboardHeight'] = () =>
  controller.useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));

export const useIsKeyboardShown: KeyboardPlatform['useIsKeyboardShown'] = () =>
  controller.useKeyboardState(({ isVisible }) => isVisible);

/** By then a keyboard that comes back with the app is there. */
const RETURN_MS = 1000;

/** The library misses that a keyboard has gone while another app was in front, and pages went on ending above it. */
function forgetLostKeyboard() {
  if (Keyboard.isVisible() || !controller.KeyboardController.isVisible()) return;
  DeviceEventEmitter.emit('KeyboardController::keyboardDidHide', {
    ...controller.KeyboardController.state(),
    height: 0,
  });
}
addAppStateListener((state) => {
  if (state === 'active') setTimeout(forgetLostKeyboard, RETURN_MS);
});
