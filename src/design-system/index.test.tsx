import * as icons from './icons/icons';
import * as kit from './index';
import { Text } from './text/Text';

test('every name of the kit leads somewhere, and no icon takes the place of a component', () => {
  expect(Object.entries(kit).filter(([, value]) => value === undefined)).toEqual([]);
  expect(kit).toMatchObject(icons);
  expect(kit.Text).toBe(Text);
});
