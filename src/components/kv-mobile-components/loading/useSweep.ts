import { useEffect, useRef, useState } from 'react';
import { isMotionReduced } from '@/platform/motion';

type Offsets = [string, string, string];

const offsetValueBound = (value: number) => String(Math.min(Math.max(value, 0), 1));

/**
 * Where the three stops of a gradient stand while its middle runs across from left to right, again and again. Who
 * wants less motion gets none of it.
 */
export function useSweep(animate: boolean, duration: number, delay: number): Offsets {
  const [offsets, setOffsets] = useState<Offsets>(['0.0001', '0.0002', '0.0003']);
  const frame = useRef(0);

  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  useEffect(() => {
    if (!animate || isMotionReduced()) return undefined;
    let next: ReturnType<typeof setTimeout>;
    const loopAnimation = () => {
      const start = performance.now();
      const move = () => {
        const time = Math.min((performance.now() - start) / duration, 1);
        // In its first third the band hasn't come in yet.
        if (time > 1 / 3)
          setOffsets([
            offsetValueBound(3 * time - 2),
            offsetValueBound(3 * time - 1.5),
            offsetValueBound(3 * time - 1),
          ]);
        if (time < 1) frame.current = requestAnimationFrame(move);
      };
      cancelAnimationFrame(frame.current);
      frame.current = requestAnimationFrame(move);
      next = setTimeout(loopAnimation, delay + duration);
    };
    loopAnimation();
    // The sweep that is under way runs to its end.
    return () => clearTimeout(next);
  }, [animate, duration, delay]);

  return offsets;
}
