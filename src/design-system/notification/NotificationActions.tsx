/*
 * Renders the actions of a banner: a call to action as a button or a link, then the close button.
 * Both get the same colour, which depends on whether the banner is dark. A press on the call to
 * action goes straight to its handler, while the close button wraps `onClose` in steps that look
 * after the focus.
 */
import { View } from 'react-native';
import { keepFocus } from '@/platform/screen-reader';
import { Button } from '../button/Button';
import { PlatformPressable } from '../button/PlatformPressable';
import { Icon } from '../icon/Icon';
import { Close } from '../icons/icons';
import { Link } from '../link/Link';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { NotificationProps } from './Notification';

/**
 * `Notification` passes these on even when they are undefined, and the defaults below then apply.
 */
type ActionProps = Pick<
  NotificationProps,
  'ctaLabel' | 'ctaOnPress' | 'ctaType' | 'onClose' | 'closeButtonTitle'
>;

/** The call to action and the close button, if the banner has them. */
export function NotificationActions({
  dark,
  ctaLabel,
  ctaOnPress,
  ctaType = 'button',
  onClose,
  closeButtonTitle = 'Close',
}: ActionProps & { dark: boolean }) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  // The icon takes the name of the colour, while the label, the link and the press effect need its
  // value from the theme.
  const colorRole = dark ? '50' : 'foreground';
  const color = theme[`color-${colorRole}`];
  const hasCta = !!ctaLabel && !!ctaOnPress;

  // Comes after the hooks, which must run in the same order on each render.
  if (!hasCta && !onClose) return null;
  const close = () => {
    // Must be called before `onClose`, which can take the button away. The function it returns
    // must run afterwards.
    const restoreFocus = keepFocus();
    onClose?.();
    restoreFocus();
  };
  return (
    <View style={styles.root}>
      {hasCta &&
        (ctaType === 'button' ? (
          <Button
            variant="ghost"
            onPress={ctaOnPress}
            style={styles.action}
            textStyle={[styles.label, { color }]}
          >
            {ctaLabel}
          </Button>
        ) : (
          <Link
            size="inherit"
            onPress={ctaOnPress}
            style={[styles.action, styles.link, { color, textDecorationColor: color }]}
          >
            {ctaLabel}
          </Link>
        ))}
      {onClose && (
        <PlatformPressable
          onPress={close}
          pressColor={color}
          style={styles.action}
          attributes={{ 'aria-label': closeButtonTitle, hitSlop: 10 }}
        >
          <Icon svg={Close} size={4} color={colorRole} />
        </PlatformPressable>
      )}
    </View>
  );
}

const sheet = createStyles((theme) => ({
  root: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  action: {
    marginRight: theme['unit-4'],
    paddingHorizontal: theme['unit-1'],
    paddingVertical: theme['unit-1'],
  },
  label: { marginLeft: 0, marginRight: 0 },
  link: { fontSize: theme['font-size-075'] },
}));
