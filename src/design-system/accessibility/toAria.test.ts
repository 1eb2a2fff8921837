import { toAria } from './toAria';

test('says state, value and hiding as aria-*, but never over what the caller wrote so', () => {
  expect(
    toAria({
      accessibilityState: { selected: true, disabled: false },
      accessibilityValue: { now: 2, text: 'two' },
      'aria-disabled': true,
    }),
  ).toMatchObject({
    'aria-selected': true,
    'aria-disabled': true,
    'aria-valuenow': 2,
    'aria-valuetext': 'two',
  });
  expect(toAria({ importantForAccessibility: 'no-hide-descendants' })).toMatchObject({ 'aria-hidden': true });
});
