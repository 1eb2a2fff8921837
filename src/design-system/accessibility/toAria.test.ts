/*
 * Checks the conversion to `aria-*` props and which value wins when both kinds are given.
 */
import { toAria } from './toAria';

test('converts state, value and hiding to aria-*, but keeps the caller’s own aria-* props', () => {
  // The converted `disabled: false` loses to the caller's own `aria-disabled: true`.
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
