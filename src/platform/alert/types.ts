import type { ComponentType } from 'react';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertPlatform {
  /** Shows a system alert. One without buttons gets "OK". It can't be dismissed by tapping outside. */
  showAlert: (title: string, message?: string, buttons?: AlertButton[]) => void;
  /** Draws the alerts where the system has none of its own. Mounted once, above everything else. */
  AlertHost: ComponentType;
}
