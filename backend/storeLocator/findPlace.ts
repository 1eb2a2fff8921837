import type { Store } from '../world/types';

interface Place {
  latitude: number;
  longitude: number;
}

/** Names are compared in lower case and without spaces, which the app leaves out. */
const toKey = (text: string) => text.toLowerCase().replace(/[^a-z0-9]/g, '');

const states: Record<string, string> = {
  arizona: 'AZ',
  colorado: 'CO',
  iowa: 'IA',
  kansas: 'KS',
  missouri: 'MO',
  nebraska: 'NE',
  texas: 'TX',
};

const centerOf = (stores: readonly Store[]): Place | undefined =>
  stores.length === 0
    ? undefined
    : {
        latitude: stores.reduce((sum, { latitude }) => sum + latitude, 0) / stores.length,
        longitude: stores.reduce((sum, { longitude }) => sum + longitude, 0) / stores.length,
      };

/** Matches a part of a store's address, such as "Dodge St" or "Omah", or any other address in its town. */
const isInAddress = (typed: string) => (store: Store) =>
  (typed.length > 3 && toKey(store.address1 + store.city + store.state).includes(typed)) ||
  [store.city, store.city + store.state].some((town) => typed.endsWith(toKey(town)));

/**
 * Finds the place that a customer has typed: coordinates, a ZIP code, a town with or without its state, a state, or
 * an address.
 */
export const findPlace = (text: string, stores: readonly Store[]): Place | undefined => {
  const [, latitude, longitude] = /^(-?\d+(?:\.\d+)?),(-?\d+(?:\.\d+)?)$/.exec(text) ?? [];
  if (latitude && longitude) return { latitude: Number(latitude), longitude: Number(longitude) };

  const zip = /\d{5}/.exec(text)?.[0];
  if (zip)
    return (
      centerOf(stores.filter((store) => store.zip === zip)) ??
      // The first three digits stand for a region.
      centerOf(stores.filter((store) => store.zip.startsWith(zip.slice(0, 3))))
    );

  const [town = '', state = ''] = text.split(',').map(toKey);
  const stateCode = (name: string) => states[name] ?? name.toUpperCase();
  const isNamed = (store: Store) => {
    const city = toKey(store.city);
    const isTown =
      town === city || (town.startsWith(city) && stateCode(town.slice(city.length)) === store.state);
    return isTown && (!state || store.state === stateCode(state));
  };
  return (
    centerOf(stores.filter(isNamed)) ??
    centerOf(stores.filter((store) => store.state === stateCode(town))) ??
    stores.find(isInAddress(toKey(text)))
  );
};
