import type { FormFilePlatform } from './types';

/** The system reads the file itself while it sends the form. */
export const toFormFile: FormFilePlatform['toFormFile'] = async ({ name, uri, type }) =>
  ({ name, uri, type }) as unknown as Blob;
