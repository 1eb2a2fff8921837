import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { isMotionReduced } from '@/platform/motion';
import { followPull } from '@/platform/pull-down/followPull';
import type { PullDownPanelProps } from './PullDownPanelProps';

/** In pixels per millisecond: a swipe at this speed closes the panel. */
const FAST = 0.35;

/** Whether something under the finger can still scroll up. Then the swipe scrolls instead of closing the panel. */
function isScrolled(target: EventTarget | null, panel: HTMLElement) {
  for (let element = target as Element | null; element && element !== panel; element = element.parentElement)
    if (element.scrollTop > 0) return true;
  return false;
}

/** The stack navigator has no gestures in a browser, so the panel handles the swipe itself. */
export function PullDownPanel({ onPullDown, ...props }: PullDownPanelProps) {
  const view = useRef<View>(null);
  const canPull = !!onPullDown;
  const close = useEffectEvent(() => onPullDown?.());

  useEffect(() => {
    const panel = view.current as unknown as HTMLElement | null;
    if (!panel || !canPull) return undefined;
    const move = (distance: number, transition = '') => {
      panel.style.transition = transition;
      panel.style.transform = distance ? `translateY(${distance}px)` : '';
    };
    return followPull(panel, {
      mayStart: (target) => !isScrolled(target, panel),
      onMove: (distance) => move(distance),
      onEnd: (distance, speed) => {
        if (distance > panel.offsetHeight / 2 || speed > FAST) close();
        else move(0, isMotionReduced() ? '' : 'transform 200ms ease-out');
      },
    });
  }, [canPull]);

  return <View ref={view} {...props} />;
}
