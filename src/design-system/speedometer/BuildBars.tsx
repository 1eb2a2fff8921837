import { Path } from 'react-native-svg';
import type { ColorRole } from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { getCurvedSegment, type Point, type Radii } from './geometry';

/** Of a step: what keeps its bar clear of each boundary, and the width of a mark. */
const EDGE = 0.05;
/** Of the whole half turn. */
const TICK = 0.006;

interface BuildBarsProps {
  barRadii: Radii;
  markRadii: Radii;
  tickRadii: Radii;
  center: Point;
  value: number;
  steps: number;
}

/** The bars of all steps with the gaps between them, and the marks and ticks around the outside. */
export function BuildBars({ barRadii, markRadii, tickRadii, center, value, steps }: BuildBarsProps) {
  const { theme } = useTheme();
  const isFull = value >= steps;
  const mark = isFull ? 'accent' : '400';
  const tick = isFull ? 'orange-100' : '300';
  const ticks = 11 - steps;

  const draw = (key: string, radii: Radii, from: number, to: number, fill: ColorRole) => (
    <Path key={key} d={getCurvedSegment(radii, center, from, to, Math.PI)} fill={theme[`color-${fill}`]} />
  );

  return Array.from({ length: Math.max(steps, 0) }, (_, i) => {
    const isFirst = i === 0;
    const isLast = i === steps - 1;
    const start = isFirst ? 0 : (i + EDGE) / steps;
    const end = isLast ? 1 : (i + 1 - EDGE) / steps;
    return [
      !isFirst && draw(`s${i}s0`, barRadii, i / steps, start, '200'),
      !isLast && draw(`s${i}e0`, barRadii, end, (i + 1) / steps, '200'),
      draw(`s${i}b0`, barRadii, start, end, i < value ? 'accent' : '300'),
      draw(`s${i}m0`, markRadii, i / steps, (i + EDGE) / steps, mark),
      isLast && draw(`s${i}m1`, markRadii, (steps - EDGE) / steps, 1, mark),
      ...Array.from({ length: Math.max(ticks - 1, 0) }, (_tick, j) => {
        const from = start + ((j + 1) / ticks) * (end - start);
        return draw(`s${i}t${j + 1}`, tickRadii, from, from + TICK, tick);
      }),
    ];
  });
}
