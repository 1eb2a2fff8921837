interface PullListener {
  /** Returns whether a pull may start on this element. */
  mayStart: (target: EventTarget | null) => boolean;
  /** Called with the distance that the finger has moved down. */
  onMove: (distance: number) => void;
  /** Called when the finger is lifted, with the speed in pixels per millisecond. */
  onEnd: (distance: number, speed: number) => void;
}

/** Follows one finger that pulls an element down; all other touches scroll. Returns a function that stops this. */
export function followPull(element: HTMLElement, { mayStart, onMove, onEnd }: PullListener): () => void {
  let start: { x: number; y: number; time: number } | undefined;
  let distance = 0;

  const handleStart = ({ touches, target, timeStamp }: TouchEvent) => {
    const touch = touches[0];
    const begins = touches.length === 1 && touch && mayStart(target);
    start = begins ? { x: touch.clientX, y: touch.clientY, time: timeStamp } : undefined;
  };
  const handleMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (!start || !touch) return;
    const down = touch.clientY - start.y;
    const sideways = Math.abs(touch.clientX - start.x);
    // A finger that moves up or sideways scrolls. The first few pixels don't decide.
    if (distance === 0 && down <= sideways) {
      if (down < 0 || sideways > 8) start = undefined;
      return;
    }
    if (event.cancelable) event.preventDefault();
    distance = Math.max(down, 0);
    onMove(distance);
  };
  const handleEnd = ({ timeStamp }: TouchEvent) => {
    if (start && distance > 0) onEnd(distance, distance / (timeStamp - start.time));
    start = undefined;
    distance = 0;
  };

  const listening = new AbortController();
  const { signal } = listening;
  element.addEventListener('touchstart', handleStart, { passive: true, signal });
  element.addEventListener('touchmove', handleMove, { passive: false, signal });
  element.addEventListener('touchend', handleEnd, { signal });
  element.addEventListener('touchcancel', handleEnd, { signal });
  return () => listening.abort();
}
