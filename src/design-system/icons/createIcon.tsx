import { Path } from '@/platform/svg';
import { Drawing, type DrawingComponent, type DrawingProps } from '../icon/Drawing';

/** The line width of all icons. */
const LINE_WIDTH = 2;

interface IconPaths {
  /** A filled path on a grid of 24 × 24. */
  shape?: string;
  /** A path that is drawn as a line. */
  lines?: string;
}

export function createIcon(name: string, { shape, lines }: IconPaths): DrawingComponent {
  const Glyph = (props: DrawingProps) => (
    <Drawing {...props} viewBox="0 0 24 24">
      {shape && <Path d={shape} fill="currentColor" />}
      {lines && <Path d={lines} fill="none" stroke="currentColor" strokeWidth={LINE_WIDTH} />}
    </Drawing>
  );
  Glyph.displayName = name;
  return Glyph;
}
