import { useEffect, useRef, useState } from 'react';
import { isMotionReduced } from '@/platform/motion';

type Offsets = [string, string, string];

const offsetValueBound = (value: number) => String(Math.min(Math.max(value, 0), 1));

/**
 * Returns the offsets of the three gradient stops of a band that sweeps from left to right repeatedly. There is no
 * animation if the user prefers reduced motion.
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
        // In the first third of the sweep, the band is still outside.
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
    // A sweep that has started runs to its end.
    return () => clearTimeout(next);
  }, [animate, duration, delay]);

  return offsets;
}
