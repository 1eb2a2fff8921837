const LIMIT = 10;

/** The main screens. Analytics uses the last visited one as the part of the app. */
const appNavigators = ['Home', 'Shop', 'StoreDetails', 'Vehicle', 'Account', 'Cart'];

let history: readonly string[] = [];
let appNavigatorName = '';

/** The last visited routes, newest first. Screens use it to find out where the customer came from. */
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

/** The last visited of the given screens. */
export const useFindEntryPoint = (
  names: readonly string[],
  screens: readonly string[] = history,
): string | undefined => screens.find((name) => names.includes(name));
