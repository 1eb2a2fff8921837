import type { ComponentType } from 'react';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertPlatform {
  /**
   * Shows a system alert, after those that are still to be answered. One without buttons gets "OK". It can't be
   * dismissed by tapping outside.
   */
  showAlert: (title: string, message?: string, buttons?: AlertButton[]) => void;
  /**
   * Shows what the customer must read in any case, such as why their session has ended. Until then no alert with a single
   * button is shown, as it would only report what has failed because of that. Its button counts as pressed afterwards.
   */
  showImportantAlert: (title: string, message?: string) => void;
  /** Shows the alerts, one at a time. Mounted once, above everything else; without it they wait. */
  AlertHost: ComponentType;
}
