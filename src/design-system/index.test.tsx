/*
 * Checks the index as a whole: no export is undefined, the icons are all there, and `Text` is
 * still the component.
 */
import * as icons from './icons/icons';
import * as designSystem from './index';
import { Text } from './text/Text';

test('every export of the design system is defined, and no icon overrides a component', () => {
  expect(Object.entries(designSystem).filter(([, value]) => value === undefined)).toEqual([]);
  expect(designSystem).toMatchObject(icons);
  expect(designSystem.Text).toBe(Text);
});
