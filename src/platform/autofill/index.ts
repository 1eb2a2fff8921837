import type { AutofillPlatform } from './types';

/** From the names of the web, React Native has Android write the state into the street, and the city below it. */
export const addressLines: AutofillPlatform['addressLines'] = {
  street: 'street-address',
  extra: 'postal-address-extended',
  city: 'postal-address-locality',
};
