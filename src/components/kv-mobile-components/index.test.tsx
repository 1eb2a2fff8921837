import { elements } from './baseElements';
import * as components from './index';

test('every export is defined, and every base element has a component', () => {
  expect(Object.entries(components).filter(([, value]) => value === undefined)).toEqual([]);
  expect(Object.entries(elements.base).filter(([, module]) => !module.default)).toEqual([]);
});
