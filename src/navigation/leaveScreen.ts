export interface ScreenNavigation {
  isFocused: () => boolean;
  goBack: () => void;
  addListener: (event: 'focus', listener: () => void) => () => void;
}

/**
 * Closes a screen that has waited for something. If another screen is on top by then, this one closes when the customer
 * comes back to it: `goBack` alone would close the one on top. To replace the screen:
 *
 *     leaveScreen(navigation, () => navigation.replace('Shelf', params));
 */
export function leaveScreen(navigation: ScreenNavigation, leave: () => void = navigation.goBack): void {
  if (navigation.isFocused()) {
    leave();
    return;
  }
  const stopListening = navigation.addListener('focus', () => {
    stopListening();
    leave();
  });
}
