export interface ScreenNavigation {
  isFocused: () => boolean;
  goBack: () => void;
  addListener: (event: 'focus', listener: () => void) => () => void;
}

/**
 * Closes the screen that waited for something: at once, or else as soon as the customer comes back to it, and never if they
 * have closed it. `goBack` alone would close whatever is on top by then. To put another screen in its place:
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
