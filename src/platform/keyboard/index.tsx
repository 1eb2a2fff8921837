import type { ComponentType } from 'react';
import * as controller from 'react-native-keyboard-controller';
import type { KeyboardAwareScrollViewProps, KeyboardPlatform } from './types';

export const KeyboardProvider: KeyboardPlatform['KeyboardProvider'] = controller.KeyboardProvider;

export const KeyboardAwareScrollView: KeyboardPlatform['KeyboardAwareScrollView'] =
  controller.KeyboardAwareScrollView as ComponentType<KeyboardAwareScrollViewProps>;

/** A press gives the focus to nothing but fields. */
export const isFocusOfKeys: KeyboardPlatform['isFocusOfKeys'] = () => true;

export const useKeyboardHeight: KeyboardPlatform['useKeyboardHeight'] = () =>
  controller.useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));
