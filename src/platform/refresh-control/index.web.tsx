/*
 * Adds pulling to refresh to a scroll view in a browser. The scroll view arrives as a child and is
 * rendered in a frame, which takes over the styles that position it. A pull on the frame updates
 * the pulled distance, which moves the indicator and fades it in, and letting go far enough down
 * calls onRefresh. The parent then has to set refreshing, which holds the indicator in place and
 * turns off the pull and the button until it is false again.
 */
import { cloneElement, type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { followPull } from '../pull-down/followPull';
import { RefreshButton } from './RefreshButton';
import { splitStyle } from './splitStyle';
import type { RefreshControlPlatform, RefreshControlProps } from './types';

/** The shortest pull that refreshes, and the longest one that the indicator follows. */
const REFRESH_DISTANCE = 120;
const MAX_DISTANCE = 160;

interface Props extends RefreshControlProps {
  /** The scroll view passes itself to its refresh control, which renders it. */
  children?: ReactElement<{ style: StyleProp<ViewStyle> }>;
}

export const RefreshControl: RefreshControlPlatform['RefreshControl'] = ({
  refreshing,
  onRefresh,
  colors,
  enabled = true,
  progressViewOffset = 0,
  children,
}: Props) => {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const active = enabled && !refreshing && !!onRefresh;
  // Calls the latest onRefresh, so a parent that passes a new function on each render doesn't make
  // the effect below attach its listeners again.
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement | null;
    if (!element || !active) return undefined;
    return followPull(element, {
      // The scroll view is the frame's first child. Further down in the content, the same gesture
      // has to scroll back up instead.
      mayStart: () => (element.firstElementChild?.scrollTop ?? 0) <= 0,
      // At 120 the indicator is opaque and 120 / 2 - 48 = 12 below its resting place. At the limit
      // of 160 it stops at 32.
      onMove: (distance) => setPulled(Math.min(distance, MAX_DISTANCE)),
      onEnd: (distance) => {
        if (distance >= REFRESH_DISTANCE) refresh();
        setPulled(0);
      },
    });
  }, [active]);

  const { outside, inside } = splitStyle(children?.props.style);
  return (
    <View ref={frame} style={outside}>
      {children && cloneElement(children, { style: [inside, styles.scroller] })}
      {(refreshing || pulled > 0) && (
        <View
          pointerEvents="none"
          style={[
            styles.indicator,
            {
              top: progressViewOffset + 16,
              opacity: refreshing ? 1 : Math.min(pulled / REFRESH_DISTANCE, 1),
              transform: [{ translateY: refreshing ? 0 : pulled / 2 - 48 }],
            },
          ]}
        >
          <ActivityIndicator
            aria-label="Refreshing"
            animating={refreshing || pulled >= REFRESH_DISTANCE}
            hidesWhenStopped={false}
            color={colors?.[0] ?? '#202124'}
          />
        </View>
      )}
      {active && <RefreshButton top={progressViewOffset} onPress={onRefresh} />}
    </View>
  );
};

const styles = StyleSheet.create({
  scroller: { flexGrow: 1, flexShrink: 1 },
  indicator: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 10,
    borderRadius: 20,
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
  },
});
