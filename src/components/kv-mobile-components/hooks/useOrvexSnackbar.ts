import { type ComponentProps, useCallback } from 'react';
import { getPlainText } from '@/design-system/button/getPlainText';
import type { Notification } from '@/design-system/notification/Notification';
import { useNotification } from '@/design-system/notification/NotificationContext';
import { playSuccessHaptic } from '@/platform/haptics';
import { announce } from '@/platform/screen-reader';
import { useScreenReaderEnabled } from './useScreenReaderEnabled';

export interface SnackbarOptions extends ComponentProps<typeof Notification> {
  /** In milliseconds, or "short" or "long". With 0, the snackbar stays until it is hidden. */
  timeout?: number | 'short' | 'long';
  position?: 'top' | 'bottom';
  hapticFeedback?: boolean;
}

/** Clears the tab bar. Taller footers move the snackbar up by themselves. */
const style = { marginBottom: 100 };

/** Shows short messages at the bottom of the screen. With a screen reader, they are announced instead. */
export function useOrvexSnackbar() {
  const { show, hide } = useNotification();
  const isScreenReaderOn = useScreenReaderEnabled();

  const showSnackbar = useCallback(
    (options: SnackbarOptions = {}) => {
      if (options.hapticFeedback) playSuccessHaptic();
      if (isScreenReaderOn) {
        announce(getPlainText(options.text) ?? '');
        return undefined;
      }
      return show({ type: 'snack-bar', timeout: 2000, style, ...options });
    },
    [show, isScreenReaderOn],
  );

  return { showSnackbar, hideSnackbar: hide };
}
