/*
 * Translates a field's type and input mode into the platform's keyboard and autofill content type.
 * Unknown names give undefined, which leaves the choice to the platform.
 */
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';

/**
 * An entry here beats the type even when it is "default": type "email" with mode "text" gives the
 * default keyboard.
 */
const keyboardsByInputMode: Partial<Record<string, KeyboardTypeOptions>> = {
  decimal: 'numeric',
  numeric: 'numeric',
  email: 'email-address',
  search: 'web-search',
  tel: 'phone-pad',
  url: 'url',
  text: 'default',
  none: 'default',
};

const keyboardsByType: Partial<Record<string, KeyboardTypeOptions>> = {
  url: 'url',
  email: 'email-address',
  tel: 'phone-pad',
  number: 'numeric',
};

/** The keyboard for the input mode, else the one for the type. */
export const getKeyboardType = (type = '', inputMode = '') =>
  keyboardsByInputMode[inputMode] ?? keyboardsByType[type];

/**
 * "number" has no entry, as it tells nothing about the content.
 */
const contentTypesByType: Partial<Record<string, TextInputProps['textContentType']>> = {
  url: 'URL',
  email: 'emailAddress',
  tel: 'telephoneNumber',
  password: 'password',
};

export const getTextContentType = (type = '') => contentTypesByType[type];
