import type { KeyboardTypeOptions, TextInputProps } from 'react-native';

const keyboardsOfModes: Partial<Record<string, KeyboardTypeOptions>> = {
  decimal: 'numeric',
  numeric: 'numeric',
  email: 'email-address',
  search: 'web-search',
  tel: 'phone-pad',
  url: 'url',
  text: 'default',
  none: 'default',
};

const keyboards: Partial<Record<string, KeyboardTypeOptions>> = {
  url: 'url',
  email: 'email-address',
  tel: 'phone-pad',
  number: 'numeric',
};

/** What the input mode asks for; where it asks for nothing known, what the type does. */
export const getKeyboardType = (type = '', inputMode = '') => keyboardsOfModes[inputMode] ?? keyboards[type];

const contentTypes: Partial<Record<string, TextInputProps['textContentType']>> = {
  url: 'URL',
  email: 'emailAddress',
  tel: 'telephoneNumber',
  password: 'password',
};

export const getTextContentType = (type = '') => contentTypes[type];
