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
  /** Shows the alerts, one at a time. Mounted once, above everything else; without it they wait. */
  AlertHost: ComponentType;
}
