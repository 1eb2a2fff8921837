/*
 * Checks that a product path is cut at its "/p" segment, and otherwise stays the same.
 */
import { getShelfPath } from './productAddresses';

test.each([
  ['/parts/brakes/p/ceramic-pads/123_0_0', '/parts/brakes'],
  ['/brakes/parking-brake/p', '/brakes/parking-brake'],
  ['/brakes/parking-brake', '/brakes/parking-brake'],
])('the product %s stands on the shelf %s', (product, shelf) => {
  expect(getShelfPath(product)).toBe(shelf);
});
