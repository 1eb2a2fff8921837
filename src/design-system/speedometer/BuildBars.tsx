import { Path } from 'react-native-svg';
import type { ColorRole } from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { getCurvedSegment, type Point, type Radii } from './geometry';

/** The gap between a bar and the boundary of its step, and the width of a mark. Both are fractions of a step. */
const EDGE = 0.05;
/** The width of a tick, as a fraction of the half circle. */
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

  const renderSegment = (key: string, radii: Radii, from: number, to: number, fill: ColorRole) => (
    <Path key={key} d={getCurvedSegment(radii, center, from, to, Math.PI)} fill={theme[`color-${fill}`]} />
  );

  return Array.from({ length: Math.max(steps, 0) }, (_, i) => {
    const isFirst = i === 0;
    const isLast = i === steps - 1;
    const start = isFirst ? 0 : (i + EDGE) / steps;
    const end = isLast ? 1 : (i + 1 - EDGE) / steps;
    return [
      !isFirst && renderSegment(`s${i}s0`, barRadii, i / steps, start, '200'),
      !isLast && renderSegment(`s${i}e0`, barRadii, end, (i + 1) / steps, '200'),
      renderSegment(`s${i}b0`, barRadii, start, end, i < value ? 'accent' : '300'),
      renderSegment(`s${i}m0`, markRadii, i / steps, (i + EDGE) / steps, mark),
      isLast && renderSegment(`s${i}m1`, markRadii, (steps - EDGE) / steps, 1, mark),
      ...Array.from({ length: Math.max(ticks - 1, 0) }, (_tick, j) => {
        const from = start + ((j + 1) / ticks) * (end - start);
        return renderSegment(`s${i}t${j + 1}`, tickRadii, from, from + TICK, tick);
      }),
    ];
  });
}
