/*
 * A white banner with a warning icon, a message and optional content such as a link. The parent
 * controls it through `visible`; a hidden banner renders nothing, so its children lose their
 * state. The `accessible` view groups the message alone, because a link within such a group
 * couldn't be reached on its own by a screen reader.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { colors } from '../colors/colors';
import { Caption } from '../typography';
import WarningIcon from './WarningIcon';

interface AlertNotificationProps {
  message?: string;
  visible: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shown beside the message, such as a link. */
  children?: ReactNode;
}

/** A warning inside a form. */
export function AlertNotification({ message, visible, style, children }: AlertNotificationProps) {
  // Called before the choice between banner and null, since hooks must run on every render. A
  // hidden banner passes false instead of its message.
  useSpokenAlert(visible && message);
  return visible ? (
    <View style={styles.frame}>
      <View style={[styles.banner, style]}>
        <WarningIcon />
        <View style={styles.content}>
          <View accessible role="alert" style={styles.message}>
            <Caption>{message}</Caption>
          </View>
          {children}
        </View>
      </View>
    </View>
  ) : null;
}

/**
 * A view can cast only one shadow of this kind, so there are two views: `frame` has a faint one
 * upwards and `banner` a stronger one downwards. The `style` prop goes to the banner.
 */
const styles = StyleSheet.create({
  frame: {
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 1, height: -1 },
    shadowOpacity: 0.12,
    shadowRadius: 1,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingRight: 16,
    paddingLeft: 12,
    borderRadius: 2,
    borderLeftWidth: 4,
    borderLeftColor: colors.stateRed,
    backgroundColor: colors.white,
    elevation: 5,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 1, height: 3 },
    shadowOpacity: 0.2,
    shadowRadius: 1,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 12 },
  message: { flex: 1, marginRight: 16 },
});
