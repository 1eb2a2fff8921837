import type { Store } from '../world/types';

interface Place {
  latitude: number;
  longitude: number;
}

/** Names are compared without blanks, which the app leaves out, and without case. */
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

const middleOf = (stores: readonly Store[]): Place | undefined =>
  stores.length === 0
    ? undefined
    : {
        latitude: stores.reduce((sum, { latitude }) => sum + latitude, 0) / stores.length,
        longitude: stores.reduce((sum, { longitude }) => sum + longitude, 0) / stores.length,
      };

/** Finds what somebody typed: a position, a ZIP code, a town with or without its state, or a state. */
export const findPlace = (text: string, stores: readonly Store[]): Place | undefined => {
  const [, latitude, longitude] = /^(-?\d+(?:\.\d+)?),(-?\d+(?:\.\d+)?)$/.exec(text) ?? [];
  if (latitude && longitude) return { latitude: Number(latitude), longitude: Number(longitude) };

  const zip = /\d{5}/.exec(text)?.[0];
  if (zip)
    return (
      middleOf(stores.filter((store) => store.zip === zip)) ??
      // The first three digits name the region.
      middleOf(stores.filter((store) => store.zip.startsWith(zip.slice(0, 3))))
    );

  const [town = '', state = ''] = text.split(',').map(toKey);
  const stateCode = (name: string) => states[name] ?? name.toUpperCase();
  const isNamed = (store: Store) =>
    [toKey(store.city), toKey(store.city + store.state)].includes(town) &&
    (!state || store.state === stateCode(state));
  return (
    middleOf(stores.filter(isNamed)) ?? middleOf(stores.filter((store) => store.state === stateCode(town)))
  );
};
