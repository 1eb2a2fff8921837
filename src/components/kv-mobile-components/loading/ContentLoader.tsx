import { type ComponentProps, type ReactNode, useId } from 'react';
import { useWindowDimensions } from 'react-native';
import Svg, { ClipPath, LinearGradient, type NumberProp, Rect, Stop } from 'react-native-svg';
import { useIsOnTop } from '../bottom-sheet/useIsOnTop';
import { colors } from '../colors/colors';
import { Definitions } from '../icons/Definitions';

import { useSweep } from './useSweep';

interface ContentLoaderProps extends Omit<ComponentProps<typeof Svg>, 'width' | 'height'> {
  animate?: boolean;
  /** Of one sweep, and from one to the next, in milliseconds. */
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

/** By itself, as it is drawn anew for each frame, and a screen may have a dozen loaders. */
function SweepingBand({ id, animate, duration, delay, primaryColor, secondaryColor }: BandProps) {
  // Below other screens and in hidden tabs it would go on, and a phone goes through a whole screen for each step of it.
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

/** The shape of what is still loading, made of the SVG shapes it is given. A darker band sweeps over them. */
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
  // A browser looks an id up in the whole page, so each loader has its own.
  const id = useId();
  const [grad, clip] = [`grad${id}`, `clip${id}`];
  // With a width like "100%" the shapes count in the points of the screen.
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
