export interface ScreenNavigation {
  isFocused: () => boolean;
  goBack: () => void;
}

/**
 * Closes the screen that waited for something, unless the customer has gone on meanwhile: `goBack` alone would close
 * whatever is on top by then. To put another screen in its place:
 *
 *     leaveScreen(navigation, () => navigation.replace('Shelf', params));
 */
export function leaveScreen(navigation: ScreenNavigation, leave: () => void = navigation.goBack): void {
  if (navigation.isFocused()) leave();
}
