const LIMIT = 10;

/** The screens by which analytics names the part of the app that the customer is in. */
const appNavigators = ['Home', 'Shop', 'StoreDetails', 'Vehicle', 'Account', 'Cart'];

let history: readonly string[] = [];
let appNavigatorName = '';

/** The names of the routes that last had the focus, newest first: screens ask it where the customer came from. */
export const NavigationHistory = {
  setCurrentScreen: (name?: string): void => {
    if (!name) return;
    if (appNavigators.includes(name)) appNavigatorName = name;
    history = [name, ...history].slice(0, LIMIT);
  },
  getScreenHistory: () => history,
  getCurrentScreen: () => history[0],
  getPreviousScreen: () => history[1],
  getCurrentAppNavigatorName: () => appNavigatorName,
};

export const clearScreenHistory = (): void => {
  history = [];
};

/** The newest of the given screens that the customer has passed. */
export const useFindEntryPoint = (
  names: readonly string[],
  screens: readonly string[] = history,
): string | undefined => screens.find((name) => names.includes(name));
