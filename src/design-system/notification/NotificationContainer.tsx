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

/** Moves a notification, and calls `onFinished` unless another movement interrupts this one. */
function slide(value: Animated.Value, toValue: number, duration: number, onFinished?: () => void) {
  Animated.timing(value, {
    toValue,
    duration: isMotionReduced() ? 0 : duration,
    useNativeDriver: hasNativeDriver,
  }).start(({ finished }) => finished && onFinished?.());
}

/** Slides a notification in, and slides it out after its timeout. */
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
  const [isTouched, setIsTouched] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const [isInPlace, setIsInPlace] = useState(false);
  const isExiting = status === 'exiting';
  const { text, ctaOnPress } = banner;
  const canBePressed = !!ctaOnPress || !!onClose || !!children || typeof text === 'object';

  const inset = useLargestNotificationInset();
  const margin = Number(StyleSheet.flatten([styles.banner, style]).marginBottom);
  const bottomStyle: ViewStyle | false =
    position === 'bottom' &&
    (inset === Infinity ? { display: 'none' } : { marginBottom: Math.max(margin, inset) });

  // The container moves in the stack, and the banner moves in the container. Both movements add up, so that the banner
  // starts and ends outside of the screen at any distance from the edge.
  const direction = position === 'top' ? -1 : 1;
  const [outer] = useState(() => new Animated.Value(100 * direction));
  const [inner] = useState(() => new Animated.Value(100 * direction));

  useEffect(() => {
    if (status === 'entering') show(id);
  }, [status, show, id]);

  useEffect(() => {
    const delay = typeof timeout === 'number' ? timeout : (timeouts[timeout] ?? timeouts.short);
    if (!delay || isTouched || isFocused || isExiting) return undefined;
    const timer = setTimeout(() => hide(id), delay);
    return () => clearTimeout(timer);
  }, [timeout, isTouched, isFocused, isExiting, hide, id]);

  useEffect(() => {
    if (status === 'entered') slide(outer, -direction * offsetSize, duration);
  }, [status, outer, direction, offsetSize, duration]);

  useEffect(() => {
    if (status !== 'entered') return;
    // A browser can't detect a screen reader. It reads the banner by itself, and the focus stays in the field that the
    // customer types in.
    const focusBanner = () => void isScreenReaderEnabled().then((enabled) => enabled && focusOn(element));
    slide(inner, 0, duration, () => {
      setIsInPlace(true);
      focusBanner();
    });
  }, [status, inner, duration]);

  useEffect(() => {
    if (status !== 'exiting') return;
    const out = direction * height.current;
    // Hidden before its first layout: there is no height to slide by.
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
      {/* Presses go through a banner without buttons, and through a moving one, as it may pass over other buttons. */}
      <Animated.View
        pointerEvents={canBePressed && isInPlace && !isExiting ? 'box-none' : 'none'}
        style={{ transform: [{ translateY: inner }] }}
      >
        <Notification
          {...banner}
          onClose={onClose && close}
          attributes={{
            ...attributes,
            onTouchStart: () => setIsTouched(true),
            onTouchEnd: () => setIsTouched(false),
            // Replaces `onTouchEnd` when the system or a scrolling list takes over the touch.
            onTouchCancel: () => setIsTouched(false),
            // Keyboard users also get the time to use the banner.
            onFocus: () => setIsFocused(true),
            onBlur: () => setIsFocused(false),
          }}
          style={[styles.banner, style, bottomStyle]}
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
