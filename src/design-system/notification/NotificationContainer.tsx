import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, type View, type ViewStyle } from 'react-native';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { focusOn, isScreenReaderEnabled } from '@/platform/screen-reader';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import { useLargestNotificationInset } from './notificationInsets';
import { type Position, timeouts } from './notificationTypes';
import { Notification } from './Notification';
import { NotificationContext } from './NotificationContext';
import type { QueuedNotification } from './notificationReducer';

interface NotificationContainerProps extends QueuedNotification {
  position: Position;
  /** How far the newer notifications push this one from the edge. */
  offsetSize?: number;
  onHeightChanged: (height: number) => void;
}

/** Moves a notification; `then` is called when nothing has turned it back on its way. */
function slide(value: Animated.Value, toValue: number, duration: number, then?: () => void) {
  Animated.timing(value, {
    toValue,
    duration: isMotionReduced() ? 0 : duration,
    useNativeDriver: hasNativeDriver,
  }).start(({ finished }) => finished && then?.());
}

/** Slides one notification in, times it, and slides it out. */
export function NotificationContainer({
  id,
  status,
  position,
  notificationProps,
  offsetSize = 0,
  onHeightChanged,
}: NotificationContainerProps) {
  const { timeout = 'short', children, onClose, attributes, style, ...banner } = notificationProps;
  const { show, hide, remove } = useContext(NotificationContext);
  const styles = useStyles(sheet);
  const duration = useTheme().theme['duration-medium'];
  const element = useRef<View>(null);
  const height = useRef(0);
  const [held, setHeld] = useState(false);
  const [focused, setFocused] = useState(false);
  const [hasArrived, setHasArrived] = useState(false);
  const leaving = status === 'exiting';
  const { text, ctaOnPress } = banner;
  const canBePressed = !!ctaOnPress || !!onClose || !!children || typeof text === 'object';

  const coverHeight = useLargestNotificationInset();
  const margin = Number(StyleSheet.flatten([styles.banner, style]).marginBottom);
  const place: ViewStyle | false =
    position === 'bottom' &&
    (coverHeight === Infinity ? { display: 'none' } : { marginBottom: Math.max(margin, coverHeight) });

  // The container moves in the stack, the banner in the container. On the way in and out they add up, so that the
  // banner clears the edge whatever its distance from it.
  const direction = position === 'top' ? -1 : 1;
  const [outer] = useState(() => new Animated.Value(100 * direction));
  const [inner] = useState(() => new Animated.Value(100 * direction));

  useEffect(() => {
    if (status === 'entering') show(id);
  }, [status, show, id]);

  useEffect(() => {
    const delay = typeof timeout === 'number' ? timeout : (timeouts[timeout] ?? timeouts.short);
    if (!delay || held || focused || leaving) return undefined;
    const timer = setTimeout(() => hide(id), delay);
    return () => clearTimeout(timer);
  }, [timeout, held, focused, leaving, hide, id]);

  useEffect(() => {
    if (status === 'entered') slide(outer, -direction * offsetSize, duration);
  }, [status, outer, direction, offsetSize, duration]);

  useEffect(() => {
    if (status !== 'entered') return;
    // A browser can't tell whether a reader listens. It reads the banner out by itself, and the focus stays where
    // the customer types.
    const greet = () => void isScreenReaderEnabled().then((enabled) => enabled && focusOn(element));
    slide(inner, 0, duration, () => {
      setHasArrived(true);
      greet();
    });
  }, [status, inner, duration]);

  useEffect(() => {
    if (status !== 'exiting') return;
    const out = direction * height.current;
    // Hidden before it was laid out, it has no way to slide.
    if (!out) return remove(id);
    slide(outer, out, duration);
    slide(inner, out, duration, () => remove(id));
  }, [status, outer, inner, direction, duration, remove, id]);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height === height.current) return;
    height.current = layout.height;
    onHeightChanged(layout.height);
  };

  const close = () => {
    hide(id);
    onClose?.();
  };

  return (
    <Animated.View
      ref={element}
      pointerEvents="box-none"
      onLayout={onLayout}
      style={[styles.root, styles[`--position-${position}`], { transform: [{ translateY: outer }] }]}
    >
      {/* A press goes through a banner without buttons, and through one that still moves over other buttons. */}
      <Animated.View
        pointerEvents={canBePressed && hasArrived && !leaving ? 'box-none' : 'none'}
        style={{ transform: [{ translateY: inner }] }}
      >
        <Notification
          {...banner}
          onClose={onClose && close}
          attributes={{
            ...attributes,
            onTouchStart: () => setHeld(true),
            onTouchEnd: () => setHeld(false),
            // Comes in place of the end when the system or a scrolling list takes the touch over.
            onTouchCancel: () => setHeld(false),
            // Who goes through the banner by keys gets the time for it, too.
            onFocus: () => setFocused(true),
            onBlur: () => setFocused(false),
          }}
          style={[styles.banner, style, place]}
        >
          {children}
        </Notification>
      </Animated.View>
    </Animated.View>
  );
}

const sheet = createStyles((theme) => ({
  root: { position: 'absolute', left: 0, right: 0 },
  '--position-top': { top: 0 },
  '--position-bottom': { bottom: 0 },
  banner: {
    marginVertical: theme['unit-1'],
    marginHorizontal: theme['unit-2'],
    borderWidth: 0,
    ...theme['shadow-8dp'],
  },
}));
