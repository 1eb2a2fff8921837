import { fitmentOf } from '../world/catalogue/fitment';
import { findProduct } from '../world/catalogue/products';
import { createWorld } from '../world/createWorld';
import type { Origins } from '../server/origins';
import { findVehicle } from '../world/vehicles/vehicles';
import { recommend } from './recommend';

test.each([
  ['a car', '3301191'],
  ['a truck', '1601154'],
  ['no vehicle', ''],
])('recommendations for %s fit', (_, id) => {
  const vehicle = findVehicle(id);
  const origins = { web: 'http://localhost' } as Origins;
  const { items } = recommend(createWorld(new Date()), origins, vehicle);
  expect(items.length).toBeGreaterThan(3);
  const verdicts = items.map((item) => fitmentOf(findProduct(item.id)!, vehicle));
  expect(verdicts.every((verdict) => verdict === 'fits' || verdict === 'universal')).toBe(true);
});
