import { elements } from './baseElements';
import * as components from './index';

test('every name of the index leads somewhere, and every base element has its component', () => {
  expect(Object.entries(components).filter(([, value]) => value === undefined)).toEqual([]);
  expect(Object.entries(elements.base).filter(([, module]) => !module.default)).toEqual([]);
});
