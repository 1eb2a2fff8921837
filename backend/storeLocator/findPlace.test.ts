import { stores } from '../world/stores';
import { findPlace } from './findPlace';

const omaha = { latitude: expect.closeTo(41.2, 0), longitude: expect.closeTo(-96, 0) };
const lincoln = { latitude: expect.closeTo(40.8, 0), longitude: expect.closeTo(-96.7, 0) };

test.each([
  ['omaha ne', omaha],
  ['Omah', omaha],
  ['dodge st', omaha],
  ['1402 Farnam St, Omaha, NE', omaha],
  ['Lincoln Nebraska', lincoln],
  ['Omaha, TX', undefined],
  ['New York', undefined],
  ['st', undefined],
])('"%s" is found where it is', (text, place) => {
  const found = findPlace(text, stores);
  if (place) expect(found).toMatchObject(place);
  else expect(found).toBeUndefined();
});
