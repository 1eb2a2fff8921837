import { Path } from 'react-native-svg';
import { Drawing, type DrawingComponent, type DrawingProps } from '../icon/Drawing';
import type { Piece } from './compose';

/** Without a size the logo takes its own; with one side given, the other follows. */
export function createLogo(name: string, { width, height, shapes }: Piece): DrawingComponent {
  const Logo = (props: DrawingProps) => (
    <Drawing
      {...props}
      width={props.width ?? (props.height === undefined ? width : undefined)}
      style={[props.height === undefined && { aspectRatio: width / height }, props.style]}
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
