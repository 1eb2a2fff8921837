/*
 * Checks the shelf path for products with and without a name after "/p", and without "/p".
 */
import { getShelfPath } from './productUrls';

test.each([
  ['/parts/brakes/p/ceramic-pads/123_0_0', '/parts/brakes'],
  ['/brakes/parking-brake/p', '/brakes/parking-brake'],
  ['/brakes/parking-brake', '/brakes/parking-brake'],
])('the product %s is on the shelf %s', (product, shelf) => {
  expect(getShelfPath(product)).toBe(shelf);
});
