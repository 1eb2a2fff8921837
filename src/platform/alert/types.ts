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
   * Says why all that was under way has ended. Until it is read, alerts without buttons are left out: they would only
   * report one failure after the other. What must be heard all the same has a button.
   */
  showLastWord: (title: string, message: string) => void;
  /** Shows the alerts, one at a time. Mounted once, above everything else; without it they wait. */
  AlertHost: ComponentType;
}
