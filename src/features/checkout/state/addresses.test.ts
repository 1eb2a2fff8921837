import { isSameAddress } from './addresses';

const home = { firstName: 'Ann', lastName: 'Lee', email: 'ann@example.com', address1: '1402 Farnam St' };

test.each([
  [{ ...home, address2: '' }, true],
  [{ address1: '1402 Farnam St' }, true],
  [{ ...home, address2: 'Apt 4' }, false],
  [{ ...home, firstName: 'Ben' }, false],
  [{ ...home, email: 'bills@example.com' }, false],
])('%j is the same address: %s', (other, isSame) => expect(isSameAddress(home, other)).toBe(isSame));
