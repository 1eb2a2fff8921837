import { Path } from 'react-native-svg';
import { Drawing, type DrawingComponent, type DrawingProps } from '../icon/Drawing';
import type { Piece } from './compose';

/** Without a size the logo takes its own; with one side given, the other follows. */
export function createLogo(name: string, { width, height, shapes }: Piece): DrawingComponent {
  const ratio = width / height;
  const Logo = (props: DrawingProps) => (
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
  Logo.displayName = name;
  return Logo;
}
