interface PullListener {
  /** Whether a pull may begin with a finger there. */
  mayStart: (target: EventTarget | null) => boolean;
  /** Told how far down the finger has come. */
  onMove: (distance: number) => void;
  /** The finger has gone, that far down and at that speed in pixels per millisecond. */
  onEnd: (distance: number, speed: number) => void;
}

/** Listens to one finger that pulls an element down; every other finger scrolls. Returns what stops listening. */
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
    const aside = Math.abs(touch.clientX - start.x);
    // Up or aside: this finger scrolls. The first few pixels don't tell.
    if (distance === 0 && down <= aside) {
      if (down < 0 || aside > 8) start = undefined;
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
