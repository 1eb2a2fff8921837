/*
 * Maps a field type to the content type used for autofill, or to undefined.
 */
import type { TextInputProps } from 'react-native';

const byType: Partial<Record<string, TextInputProps['textContentType']>> = {
  url: 'URL',
  email: 'emailAddress',
  tel: 'telephoneNumber',
  password: 'password',
};

export const getTextContentType = (type = '') => byType[type];
