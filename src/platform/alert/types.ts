import type { ComponentType } from 'react';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertPlatform {
  /** Queues a system alert, by default with an "OK" button. Tapping outside doesn't dismiss it. */
  showAlert: (title: string, message?: string, buttons?: AlertButton[]) => void;
  /**
   * Shows an alert that the customer must read, such as why the session has ended. Until it is dismissed,
   * alerts with one button are suppressed, as they only report failures with the same cause. The actions of
   * their buttons run afterwards.
   */
  showImportantAlert: (title: string, message?: string) => void;
  /** Shows the queued alerts one at a time. Mounted once, above everything else. */
  AlertHost: ComponentType;
}
