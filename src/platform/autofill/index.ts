import type { AutofillPlatform } from './types';

/** With the names of the web, Android would fill the state into the street field and the city below it. */
export const addressLines: AutofillPlatform['addressLines'] = {
  street: 'street-address',
  extra: 'postal-address-extended',
  city: 'postal-address-locality',
};
