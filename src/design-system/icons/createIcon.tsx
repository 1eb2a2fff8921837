import { Path } from '@/platform/svg';
import { Drawing, type DrawingComponent, type DrawingProps } from '../icon/Drawing';

/** The one weight of all lines in the set. */
const LINE_WIDTH = 2;

interface IconPaths {
  /** Filled outlines on a square of 24. */
  shape?: string;
  /** Lines drawn in the weight of the set. */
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
