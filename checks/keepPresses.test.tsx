// Loads the stack's own function by its path in `node_modules` and expects a vertical gesture to
// start at 7.9.
test('a press in a sheet may move as much as anywhere else on a phone', () => {
  const stack = '../node_modules/@react-navigation/stack/lib/module/utils/gestureActivationCriteria.js';
  const { gestureActivationCriteria } = require(stack);
  const sheet = gestureActivationCriteria({ gestureDirection: 'vertical', layout: { height: 900 } });
  expect(sheet.activeOffsetY).toBe(7.9);
});
