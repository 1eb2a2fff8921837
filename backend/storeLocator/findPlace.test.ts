/*
 * Checks that part of a town, a street or a full address finds the right town, and that a wrong
 * state finds none.
 */
import { storesNear, stores } from '../world/stores';
import { findPlace } from './findPlace';

test.each([
  ['omaha ne', 'Omaha'],
  ['Omah', 'Omaha'],
  ['dodge st', 'Omaha'],
  ['1402 Farnam St, Omaha, NE', 'Omaha'],
  ['Lincoln Nebraska', 'Lincoln'],
  ['Omaha, TX', undefined],
  ['New York', undefined],
  ['st', undefined],
])('"%s" leads to %s', (text, town) => {
  const place = findPlace(text, stores);
  expect(place && storesNear(place, 30)[0]!.store.city).toBe(town);
});
