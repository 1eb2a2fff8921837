import type { FormFilePlatform } from './types';

export const toFormFile: FormFilePlatform['toFormFile'] = async ({ name, uri, type }) =>
  new File([await (await fetch(uri)).blob()], name, { type });
