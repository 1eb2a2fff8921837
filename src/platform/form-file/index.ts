import type { FormFilePlatform } from './types';

/** React Native reads the file itself when it sends the form. */
export const toFormFile: FormFilePlatform['toFormFile'] = async ({ name, uri, type }) =>
  ({ name, uri, type }) as unknown as Blob;
