/*
 * Checks the order, the limit and the reset of the visited screens, on state that the module keeps
 * between calls.
 */
import { clearScreenHistory, NavigationHistory, useFindEntryPoint } from './navigationHistory';

const visit = (...names: (string | undefined)[]) => names.forEach(NavigationHistory.setCurrentScreen);

test('keeps the last ten screens, newest first, and the current part of the app', () => {
  expect(NavigationHistory.getCurrentScreen()).toBeUndefined();
  expect(NavigationHistory.getCurrentAppNavigatorName()).toBe('');

  // Eleven real names go in, so `Home` drops out. The empty and the undefined name change nothing.
  visit('Home', 'a', 'b', 'c', 'd', 'e', 'f', 'g', 'Cart', 'ProductDetails', 'Cart', '', undefined);
  expect(NavigationHistory.getScreenHistory()).toEqual([
    'Cart',
    'ProductDetails',
    'Cart',
    'g',
    'f',
    'e',
    'd',
    'c',
    'b',
    'a',
  ]);
  expect(NavigationHistory.getPreviousScreen()).toBe('ProductDetails');
  expect(NavigationHistory.getCurrentAppNavigatorName()).toBe('Cart');
  // `g` is newer than `a`, and the order of the argument doesn't matter.
  expect(useFindEntryPoint(['a', 'g'])).toBe('g');

  clearScreenHistory();
  expect(NavigationHistory.getScreenHistory()).toEqual([]);
});
