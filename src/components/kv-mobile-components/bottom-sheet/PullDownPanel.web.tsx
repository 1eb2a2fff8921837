import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { PullDownPanelProps } from './PullDownPanelProps';

/** In pixels per millisecond. */
const FAST = 0.35;

/** Whether something between the finger and the panel can still scroll back: then the finger does that. */
function isScrolled(target: EventTarget | null, panel: HTMLElement) {
  for (let element = target as Element | null; element && element !== panel; element = element.parentElement)
    if (element.scrollTop > 0) return true;
  return false;
}

/** In a browser the stack has no gestures, so the panel follows the finger itself. */
export function PullDownPanel({ onPullDown, ...props }: PullDownPanelProps) {
  const view = useRef<View>(null);
  const canPull = !!onPullDown;
  const close = useEffectEvent(() => onPullDown?.());

  useEffect(() => {
    const panel = view.current as unknown as HTMLElement | null;
    if (!panel || !canPull) return undefined;
    let start: { x: number; y: number; time: number } | undefined;
    let distance = 0;

    const move = (to: number, transition = '') => {
      distance = to;
      panel.style.transition = transition;
      panel.style.transform = to ? `translateY(${to}px)` : '';
    };
    const handleStart = ({ touches, target, timeStamp }: TouchEvent) => {
      const touch = touches[0];
      const begins = touches.length === 1 && touch && !isScrolled(target, panel);
      start = begins ? { x: touch.clientX, y: touch.clientY, time: timeStamp } : undefined;
    };
    const handleMove = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (!start || !touch) return;
      const down = touch.clientY - start.y;
      // Up or aside: this finger scrolls.
      if (distance === 0 && down <= Math.abs(touch.clientX - start.x)) {
        start = undefined;
        return;
      }
      if (event.cancelable) event.preventDefault();
      move(Math.max(down, 0));
    };
    const handleEnd = ({ timeStamp }: TouchEvent) => {
      if (!start || distance === 0) return;
      const isEnough = distance > panel.offsetHeight / 2 || distance / (timeStamp - start.time) > FAST;
      start = undefined;
      if (isEnough) close();
      else move(0, 'transform 200ms ease-out');
    };

    panel.addEventListener('touchstart', handleStart, { passive: true });
    panel.addEventListener('touchmove', handleMove, { passive: false });
    panel.addEventListener('touchend', handleEnd);
    panel.addEventListener('touchcancel', handleEnd);
    return () => {
      panel.removeEventListener('touchstart', handleStart);
      panel.removeEventListener('touchmove', handleMove);
      panel.removeEventListener('touchend', handleEnd);
      panel.removeEventListener('touchcancel', handleEnd);
    };
  }, [canPull]);

  return <View ref={view} {...props} />;
}
