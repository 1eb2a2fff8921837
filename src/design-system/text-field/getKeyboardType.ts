import type { KeyboardTypeOptions } from 'react-native';

const byInputMode: Partial<Record<string, KeyboardTypeOptions>> = {
  decimal: 'numeric',
  numeric: 'numeric',
  email: 'email-address',
  search: 'web-search',
  tel: 'phone-pad',
  url: 'url',
  text: 'default',
  none: 'default',
};

const byType: Partial<Record<string, KeyboardTypeOptions>> = {
  url: 'url',
  email: 'email-address',
  tel: 'phone-pad',
  number: 'numeric',
};

/** What the input mode asks for; where it asks for nothing known, what the type does. */
export const getKeyboardType = (type = '', inputMode = '') => byInputMode[inputMode] ?? byType[type];
