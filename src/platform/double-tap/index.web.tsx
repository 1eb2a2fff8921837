import { useEffect } from 'react';
import { isSecondHalf } from './doubleTap';
import type { DoubleTapPlatform } from './types';

/** All that a browser tells of one tap. */
const events = [
  'pointerdown',
  'touchstart',
  'touchmove',
  'pointerup',
  'touchend',
  'mousedown',
  'mouseup',
  'click',
] as const;

let isIgnored = false;

function filter(event: UIEvent) {
  if (event instanceof PointerEvent && event.type === 'pointerdown' && event.isPrimary)
    isIgnored = isSecondHalf({ at: event.timeStamp, x: event.clientX, y: event.clientY });
  // Keys and screen readers click without a press before it.
  if (!isIgnored || (event.type === 'click' && event.detail === 0)) return;
  event.stopImmediatePropagation();
  // Else a field would get the focus. A finger may still scroll.
  if (event.type === 'mousedown' || event.type === 'click') event.preventDefault();
}

export const DoubleTapGuard: DoubleTapPlatform['DoubleTapGuard'] = ({ children }) => {
  useEffect(() => {
    for (const type of events) globalThis.addEventListener(type, filter, true);
    return () => {
      for (const type of events) globalThis.removeEventListener(type, filter, true);
    };
  }, []);
  return children;
};
