import type { AutofillPlatform } from './types';

/** Browsers recognise the city field by its label. */
export const addressLines: AutofillPlatform['addressLines'] = {
  street: 'address-line1',
  extra: 'address-line2',
  city: undefined,
};
