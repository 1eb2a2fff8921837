interface Navigation {
  isFocused: () => boolean;
  addListener: (event: 'focus', listener: () => void) => () => void;
}

/** Does it now if the customer sees the screen, else as soon as they come back to it, and never once it is closed. */
export function whenFocused(navigation: Navigation, action: () => void): void {
  if (navigation.isFocused()) {
    action();
    return;
  }
  const stopListening = navigation.addListener('focus', () => {
    stopListening();
    action();
  });
}
