import { Path } from '@/platform/svg';
import { Drawing, type DrawingComponent, type DrawingProps } from '../icon/Drawing';
import type { Piece } from './compose';

/** Without a size, the logo has its own size. With only one side given, the other follows. */
export function createLogo(name: string, compose: () => Piece): DrawingComponent {
  // Composed at the first render, as the start shows only one of many logos.
  let piece: Piece | undefined;
  const getPiece = () => (piece ??= compose());

  const Logo = (props: DrawingProps) => {
    const { width, height, shapes } = getPiece();
    const ratio = width / height;
    return (
      <Drawing
        {...props}
        width={props.width ?? (typeof props.height === 'number' ? props.height * ratio : width)}
        style={[props.height === undefined && { aspectRatio: ratio }, props.style]}
        viewBox={`0 0 ${width} ${height}`}
      >
        {shapes.map(({ path, color, x, y, scale }, index) => (
          <Path key={index} d={path} fill={color} transform={`translate(${x} ${y}) scale(${scale})`} />
        ))}
      </Drawing>
    );
  };
  Logo.displayName = name;
  return Logo;
}
