/*
 * Renders a banner with a title, a text, further content and actions, with the colours and the
 * icon that `typeStyles` has for its type. It keeps no state and has no timer, so it stays for as
 * long as its parent renders it. The message goes two ways to screen readers: to `useSpokenAlert`,
 * and into the accessible name of the root view. The handlers go on to `NotificationActions`,
 * which decides what buttons appear.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { useSpokenAlert } from '../accessibility/useSpokenAlert';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { NotificationType } from './notificationTypes';
import { typeStyles } from './typeStyles';
import { NotificationActions } from './NotificationActions';

export interface NotificationProps {
  type?: NotificationType;
  title?: string;
  /** A text, or a text element, such as one with a link in it. */
  text?: ReactNode;
  children?: ReactNode;
  /**
   * Needs `ctaOnPress` too. With just one of the two, the call to action isn't shown.
   */
  ctaLabel?: string;
  ctaOnPress?: () => void;
  ctaType?: 'button' | 'link';
  /** Adds a close button. */
  onClose?: () => void;
  /**
   * The accessible name of the close button, 'Close' by default.
   */
  closeButtonTitle?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the root's own role and label, so that an `aria-label` given here replaces the
   * composed name.
   */
  attributes?: ViewProps;
}

/** A banner with a message. `NotificationContainer` moves and hides it. */
export function Notification({
  type,
  title,
  text,
  children,
  ctaLabel,
  ctaOnPress,
  ctaType,
  onClose,
  closeButtonTitle,
  style,
  attributes = {},
}: NotificationProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const { role = 'alert' } = attributes;
  // 'Sorry' and 'Try again' give ['Sorry', '. ', 'Try again'], and the separator drops out when
  // either is missing. With a role other than alert, the hook still runs, as hooks must, but gets
  // false.
  useSpokenAlert(role === 'alert' && [title, title && text && '. ', text]);
  const typeStyle = type && typeStyles[type];
  // Without a type, the banner is a light one with a side bar and no icon.
  const dark = typeStyle?.dark ?? false;
  const textColor = dark ? 'on-primary' : 'on-secondary';

  // Later styles win: a snack-bar with both title and text gets a minimum height of 54, not 72,
  // and the caller's `style` comes last.
  return (
    <View
      testID="qz-notification"
      accessible
      role="alert"
      aria-label={getAccessibleName(type, title, text)}
      {...toAria(attributes)}
      style={[
        styles.root,
        title && text ? styles['--size-tall'] : undefined,
        dark && styles['--dark'],
        type === 'snack-bar' && styles['--type-snack-bar'],
        style,
      ]}
    >
      {!dark && (
        <View style={[styles.bar, typeStyle?.bar && { backgroundColor: theme[`color-${typeStyle.bar}`] }]} />
      )}
      <View style={[styles.row, typeStyle?.icon && styles['--icon']]}>
        {typeStyle?.icon && <Icon svg={typeStyle.icon} size={5} color={typeStyle.iconColor} />}
        <View style={styles.content}>
          <View style={styles.block}>
            {!!title && (
              <Text weight="bold" size="087" lineHeight={1.43} color={textColor}>
                {title}
              </Text>
            )}
            {!!text && (
              <Text size="075" lineHeight={1.67} color={textColor}>
                {text}
              </Text>
            )}
            {children && <View>{children}</View>}
          </View>
        </View>
        <NotificationActions {...{ dark, ctaLabel, ctaOnPress, ctaType, onClose, closeButtonTitle }} />
      </View>
    </View>
  );
}

/** Undefined when the text is an element, so that screen readers read the content of the banner. */
const getAccessibleName = (type: string | undefined, title: string | undefined, text: ReactNode) =>
  text && typeof text !== 'string'
    ? undefined
    : [`${type ?? ''} notification`.trim(), title, text].filter(Boolean).join(', ');

/**
 * The bar is placed absolutely, so it lies over the left edge and takes no room from the row.
 */
const sheet = createStyles((theme) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: theme['unit-3'],
    backgroundColor: theme['color-background'],
    ...theme['shadow-2dp'],
  },
  '--size-tall': { minHeight: 72 },
  '--dark': { backgroundColor: theme['color-500'] },
  '--type-snack-bar': { minHeight: 54, borderRadius: theme['radius-small'] },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  '--icon': { paddingLeft: theme['unit-4'] },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: theme['unit-4'] },
  block: { flexShrink: 1 },
}));
