/*
 * Checks that version codes rise in the order of releases, with candidates before their release.
 */
import { getVersionCode } from '../scripts/getVersionCode';

test('each version has a higher number than the one before', () => {
  const versions = [
    '25.2.11',
    '25.3.0-rc.0',
    '25.3.0-rc.1',
    '25.3.0',
    '25.3.1-rc.0',
    '25.10.0',
    '26.0.0-rc.0',
  ];
  const codes = versions.map(getVersionCode);
  expect(codes).toEqual(codes.toSorted((one, other) => one - other));
  // Sorting alone would let equal codes pass.
  expect(new Set(codes).size).toBe(versions.length);
});
