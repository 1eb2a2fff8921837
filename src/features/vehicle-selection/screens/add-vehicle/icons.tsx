/*
 * Draws the icons for the ways to add a vehicle as SVG paths. Three of them have a shape in front
 * of a drawing. There, `CutOut` first masks the shape and some room around it out of the drawing,
 * and then the icon paints the same path into the hole. The coordinates are those of each icon's
 * `viewBox`, so path and box have to change together.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';
import Svg, { G, Mask, Path, Rect } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import { Definitions } from '@/components/kv-mobile-components/icons/Definitions';

interface CutOutProps {
  /** The path of the shape in front. */
  shape: string;
  /** The width of the gap around the shape. */
  gap: number;
  children: ReactNode;
}

/** Cuts a shape and a gap around it out of its children, so that the background shows through. */
function CutOut({ shape, gap, children }: CutOutProps) {
  // A mask is found by its id, and in a browser ids count for the whole page. With a fixed id,
  // several icons could end up with the same mask.
  const id = useId();
  return (
    <>
      <Definitions>
        <Mask id={id} x={0} y={0} width={32} height={26} maskUnits="userSpaceOnUse">
          <Rect width={32} height={26} fill="white" />
          <Path d={shape} fill="black" stroke="black" strokeWidth={gap} strokeLinecap="round" />
        </Mask>
      </Definitions>
      <G mask={`url(#${id})`}>{children}</G>
    </>
  );
}

/**
 * The window and the wheels are outlines inside the body. They become holes only because the path
 * is filled with `evenodd`.
 */
const CAR =
  'M3 7.5 4.7 2.4H15.3L17 7.5M15.5 13A1.6 1.6 0 1 1 15.5 9.8 1.6 1.6 0 0 1 15.5 13M4.5 13A1.6 1.6 0 1 1 4.5 9.8 1.6 1.6 0 0 1 4.5 13M17 1.7A1.7 1.7 0 0 0 15.4.6H4.6A1.7 1.7 0 0 0 3 1.7L.7 8.4V17.2A1.1 1.1 0 0 0 1.8 18.3H2.9A1.1 1.1 0 0 0 4 17.2V16.1H16V17.2A1.1 1.1 0 0 0 17.1 18.3H18.2A1.1 1.1 0 0 0 19.3 17.2V8.4Z';
/**
 * A circle with a radius of 4.3 and a handle. It serves both as the cut-out and as the visible
 * line, so the two always match.
 */
const GLASS_BY_CAR = 'M18.6 10.4A4.3 4.3 0 1 1 18.6 19 4.3 4.3 0 0 1 18.6 10.4M21.8 17.9 25 21';

/**
 * `others` comes last, so a caller can override the size. The same goes for the other icons.
 */
export const VehicleSearchIcon = ({ fill = colors.gray6, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={26} height={22} viewBox="0 0 26 22" {...others}>
    <CutOut shape={GLASS_BY_CAR} gap={5}>
      <Path d={CAR} fill={fill} fillRule="evenodd" />
    </CutOut>
    <Path d={GLASS_BY_CAR} stroke={fill} strokeWidth={2} strokeLinecap="round" fill="none" />
  </Svg>
);

/**
 * Four separate corners, open in between.
 */
const CORNERS =
  'M1 5.5V2.5A1.5 1.5 0 0 1 2.5 1H6M15 1H18.5A1.5 1.5 0 0 1 20 2.5V5.5M20 14.5V17.5A1.5 1.5 0 0 1 18.5 19H15M6 19H2.5A1.5 1.5 0 0 1 1 17.5V14.5';

/**
 * Nothing stands in front here, so it needs no `CutOut`.
 */
export const VinSearchIcon = ({ fill = colors.gray6, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={21} height={20} viewBox="0 0 21 20" {...others}>
    <Path d={CORNERS} stroke={fill} strokeWidth={2} strokeLinecap="round" fill="none" />
    <Path d="M4 10H17" stroke={fill} strokeWidth={2.6} strokeLinecap="round" />
  </Svg>
);

const FRAME =
  'M2.5 1H19.5A1.5 1.5 0 0 1 21 2.5V12.5A1.5 1.5 0 0 1 19.5 14H2.5A1.5 1.5 0 0 1 1 12.5V2.5A1.5 1.5 0 0 1 2.5 1Z';
/**
 * Three rows of five dots, the first being `M4.6 4.2h.01`. Each is a line of almost no length,
 * which the round caps turn into a dot as wide as the stroke.
 */
const DOTS = [4.2, 7.5, 10.8]
  .flatMap((y) => [4.6, 7.8, 11, 14.2, 17.4].map((x) => `M${x} ${y}h.01`))
  .join('');
const HAND =
  'M15 7.6a1.1 1.1 0 0 1 2.2 0v3.8l4.9 1.1a1.9 1.9 0 0 1 1.5 2l-.3 2.6a1.3 1.3 0 0 1-1.3 1.2h-5.3a1.9 1.9 0 0 1-1.4-.6l-3.2-3.4.5-.6a1 1 0 0 1 1-.3l1.4.4Z';

/** Always white: it ignores `fill`. */
export const VinTypeIcon = ({ fill: _fill, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={25} height={19} viewBox="0 0 25 19" {...others}>
    <CutOut shape={HAND} gap={2.6}>
      <Path d={FRAME} stroke={colors.white} strokeWidth={1.8} fill="none" />
      <Path d={DOTS} stroke={colors.white} strokeWidth={1.9} strokeLinecap="round" />
    </CutOut>
    <Path d={HAND} fill={colors.white} />
  </Svg>
);

const PLATE = 'M3 1H25A2 2 0 0 1 27 3V16A2 2 0 0 1 25 18H3A2 2 0 0 1 1 16V3A2 2 0 0 1 3 1Z';
/**
 * An A and a B made of lines, so they are stroked and not filled.
 */
const LETTERS =
  'M4.8 12.6 7.6 5.2 10.4 12.6M5.9 10.2H9.3M13 5.2V12.6H15.1A2 2 0 0 0 15.1 8.7H13H14.8A1.75 1.75 0 0 0 14.8 5.2Z';
/**
 * The handle ends at 31 by 24.4. Its round cap adds 1, which just fits into the width of 32.
 */
const GLASS_BY_PLATE = 'M23.5 11.5A4.9 4.9 0 1 1 23.5 21.3 4.9 4.9 0 0 1 23.5 11.5M27.2 20.1 31 24.4';

export const LicensePlateSearchIcon = ({ fill = colors.gray6, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={32} height={26} viewBox="0 0 32 26" {...others}>
    <CutOut shape={GLASS_BY_PLATE} gap={5}>
      <Path d={PLATE} stroke={fill} strokeWidth={2} fill="none" />
      <Path
        d={LETTERS}
        stroke={fill}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </CutOut>
    <Path d={GLASS_BY_PLATE} stroke={fill} strokeWidth={2} strokeLinecap="round" fill="none" />
  </Svg>
);
