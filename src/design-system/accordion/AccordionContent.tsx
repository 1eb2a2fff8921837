/*
 * Animates the content of an accordion when the shared `open` changes. The panel reports its
 * height through `onLayout`, and the frame around it gets that height times `openness`, which runs
 * between 0 and 1. Closed content stays mounted, so it keeps its state and its measured height.
 */
import { type ReactNode, useEffect, useState } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { createStyles, useStyles } from '../theme/styles';
import { clipping } from '@/platform/clipping';
import { useAccordion } from './accordionContexts';

/**
 * All in milliseconds. The fade is shorter than both slides.
 */
const OPENING = 200;
const CLOSING = 300;
const FADING = 100;

interface AccordionContentProps {
  children?: ReactNode;
}

/** The content is fixed to the bottom edge of a growing frame, so that it slides down into view. */
export function AccordionContent({ children }: AccordionContentProps) {
  const styles = useStyles(sheet);
  const { open, disabled, variant } = useAccordion();
  // It is 0 until the first layout. An accordion that starts open then shows at full height
  // without sliding, as `openness` is already 1.
  const [height, setHeight] = useState(0);
  const openness = useSharedValue(open ? 1 : 0);
  const visibility = useSharedValue(open ? 1 : 0);

  useEffect(() => {
    const target = open ? 1 : 0;
    openness.set(
      withTiming(target, { duration: open ? OPENING : CLOSING, easing: Easing.inOut(Easing.quad) }),
    );
    visibility.set(withTiming(target, { duration: FADING, easing: Easing.linear }));
  }, [open, openness, visibility]);

  // For a panel of 80, the frame is 40 high halfway through, at 100 ms of opening.
  const frame = useAnimatedStyle(() => ({ height: openness.get() * height }));
  const content = useAnimatedStyle(() => ({ opacity: visibility.get() }));
  // `inert` keeps a browser's keyboard focus out of closed content. Phones ignore it.
  const closed = { 'aria-hidden': !open, inert: !open };

  return (
    <Animated.View
      testID="qz-accordion-content"
      {...closed}
      accessibilityState={{ expanded: open, disabled }}
      style={[styles.frame, frame]}
    >
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.panel, variant !== 'list' && styles['--border'], content]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The absolute position takes the panel out of the frame's layout, so its measured height is that
 * of the content even while the frame is at 0.
 */
const sheet = createStyles((theme) => ({
  frame: clipping,
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: theme['unit-6'] },
  '--border': { borderTopWidth: 1, borderTopColor: theme['color-300'] },
}));
