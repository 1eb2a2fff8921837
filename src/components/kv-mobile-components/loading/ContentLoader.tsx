import { type ComponentProps, type ReactNode, useId } from 'react';
import { useWindowDimensions } from 'react-native';
import Svg, { ClipPath, LinearGradient, type NumberProp, Rect, Stop } from 'react-native-svg';
import { useIsOnTop } from '../bottom-sheet/useIsOnTop';
import { colors } from '../colors/colors';
import { Definitions } from '../icons/Definitions';

import { useSweep } from './useSweep';

interface ContentLoaderProps extends Omit<ComponentProps<typeof Svg>, 'width' | 'height'> {
  animate?: boolean;
  /** The duration of one sweep, and the time between two sweeps, in milliseconds. */
  duration?: number;
  delay?: number;
  width?: NumberProp;
  height?: NumberProp;
  primaryColor?: string;
  secondaryColor?: string;
  children?: ReactNode;
}

interface BandProps extends Required<
  Pick<ContentLoaderProps, 'animate' | 'duration' | 'delay' | 'primaryColor' | 'secondaryColor'>
> {
  id: string;
}

/** A separate component, because it renders on every frame and a screen may have a dozen loaders. */
function SweepingBand({ id, animate, duration, delay, primaryColor, secondaryColor }: BandProps) {
  // Stops while the screen is covered or its tab is hidden, because each step costs a phone a pass over the whole
  // screen.
  const isInSight = useIsOnTop();
  const offsets = useSweep(animate && isInSight, duration, delay);
  return (
    <LinearGradient id={id} x1="0" y1="0" x2="100%" y2="0">
      {[primaryColor, secondaryColor, primaryColor].map((color, index) => (
        <Stop key={index} offset={offsets[index]} stopColor={color} stopOpacity="1" />
      ))}
    </LinearGradient>
  );
}

/** A loading skeleton made of SVG shapes, with a darker band that sweeps over them. */
export default function ContentLoader({
  animate = false,
  duration = 1000,
  delay = 400,
  width: ownWidth,
  height = 150,
  primaryColor = colors.gray1,
  secondaryColor = colors.gray2,
  children,
  ...others
}: ContentLoaderProps) {
  const window = useWindowDimensions();
  const width = ownWidth ?? window.width - 32;
  // SVG ids are global in a browser page, so each loader needs its own.
  const id = useId();
  const [grad, clip] = [`grad${id}`, `clip${id}`];
  // With a relative width such as "100%", the shapes use the screen's coordinates.
  const viewBox = typeof width === 'number' ? `0 0 ${width} ${height}` : undefined;
  return (
    <Svg width={width} height={height} viewBox={viewBox} {...others}>
      <Definitions>
        <SweepingBand id={grad} {...{ animate, duration, delay, primaryColor, secondaryColor }} />
        <ClipPath id={clip}>{children}</ClipPath>
      </Definitions>
      <Rect x="0" y="0" width={width} height={height} fill={`url(#${grad})`} clipPath={`url(#${clip})`} />
    </Svg>
  );
}
