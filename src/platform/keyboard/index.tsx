import * as controller from 'react-native-keyboard-controller';
import type { KeyboardPlatform } from './types';

export const KeyboardProvider: KeyboardPlatform['KeyboardProvider'] = controller.KeyboardProvider;

export const KeyboardAwareScrollView: KeyboardPlatform['KeyboardAwareScrollView'] =
  controller.KeyboardAwareScrollView;

export const useKeyboardHeight: KeyboardPlatform['useKeyboardHeight'] = () =>
  controller.useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));
