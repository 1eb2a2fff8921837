import * as icons from './icons/icons';
import * as kit from './index';
import { Text } from './text/Text';

test('every export of the kit is defined, and no icon overrides a component', () => {
  expect(Object.entries(kit).filter(([, value]) => value === undefined)).toEqual([]);
  expect(kit).toMatchObject(icons);
  expect(kit.Text).toBe(Text);
});
