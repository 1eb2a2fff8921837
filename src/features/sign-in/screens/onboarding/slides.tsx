/*
 * Draws the pictures for the onboarding pager as vector shapes. Each picture puts its shapes
 * inside `Slide`, which supplies a 240 by 240 coordinate space and a grey disc behind them, so
 * coordinates don't depend on the size on screen. `SVGWrapper` goes around a finished picture,
 * sets that size and hides it from screen readers. Later shapes paint over earlier ones, so their
 * order matters.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';

interface SVGWrapperProps {
  /**
   * An upper limit rather than a fixed height: the box may be smaller where the page is short. It
   * is 290 when left out.
   */
  maxHeight?: number;
  children: ReactNode;
}

/** Gives a slide's drawing all the available room. */
export const SVGWrapper = ({ maxHeight = 290, children }: SVGWrapperProps) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.box, { maxHeight }]}>
    {children}
  </View>
);

/**
 * `maxHeight` isn't here because it comes from a prop and is merged in by `SVGWrapper`. The ratio
 * of 1 fits the square view box of `Slide`.
 */
const styles = StyleSheet.create({
  box: { flex: 1, width: '100%', aspectRatio: 1, alignItems: 'center', alignSelf: 'center' },
});

/**
 * The disc of radius 120 touches all four edges of the view box, so a shape near a corner would
 * fall outside it. Pictures are centred on x 120: the dots of `RewardsSlide`, at 80 + purchase *
 * 20, run from 80 to 160.
 */
const Slide = ({ children }: { children: ReactNode }) => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={120} fill={colors.gray1} />
    {children}
  </Svg>
);

/**
 * Without `fill: 'none'` the open path would be filled in as a triangle. `as const` keeps
 * `'round'` a literal type, which the stroke property asks for.
 */
const check = { fill: 'none', stroke: colors.white, strokeWidth: 6, strokeLinecap: 'round' } as const;

/** A gift, with a dot for each of the five purchases that earn it. */
export const RewardsSlide = () => (
  <Slide>
    <Rect x={66} y={100} width={108} height={78} rx={6} fill={colors.white} />
    <Rect x={58} y={80} width={124} height={28} rx={6} fill={colors.orange2} />
    <Rect x={112} y={80} width={16} height={98} fill={colors.black1} />
    <Path
      d="M120 80c-8-26-40-26-36-8 2 8 20 8 36 8s34 0 36-8c4-18-28-18-36 8z"
      fill="none"
      stroke={colors.black1}
      strokeWidth={8}
    />
    {[0, 1, 2, 3, 4].map((purchase) => (
      <Circle key={purchase} cx={80 + purchase * 20} cy={200} r={6} fill={colors.orange2} />
    ))}
  </Slide>
);

/** A payment card with a check mark. */
export const QuickCheckoutSlide = () => (
  <Slide>
    <Rect x={48} y={72} width={144} height={92} rx={10} fill={colors.white} />
    <Rect x={48} y={92} width={144} height={18} fill={colors.black1} />
    <Rect x={62} y={128} width={60} height={8} rx={4} fill={colors.gray2} />
    <Rect x={62} y={144} width={40} height={8} rx={4} fill={colors.gray2} />
    <Circle cx={178} cy={160} r={26} fill={colors.orange2} />
    <Path d="M166 160l8 9 16-18" {...check} />
  </Slide>
);

/** A car and a list of its maintenance. */
export const VehicleMaintenanceSlide = () => (
  <Slide>
    <Rect x={64} y={44} width={112} height={74} rx={8} fill={colors.white} />
    {[62, 80, 98].map((y) => (
      <G key={y}>
        <Circle cx={80} cy={y} r={5} fill={colors.orange2} />
        <Rect x={94} y={y - 4} width={66} height={8} rx={4} fill={colors.gray2} />
      </G>
    ))}
    <Path
      d="M48 178v-20c0-5 4-8 9-9l20-4 16-16c4-4 8-5 13-5h36c5 0 9 2 12 5l16 17 16 4c5 1 8 4 8 9v19z"
      fill={colors.orange2}
    />
    <Path d="M90 145l11-11c2-2 4-2 6-2h10v13zM124 145v-13h17c3 0 5 1 7 3l9 10z" fill={colors.white} />
    {[82, 160].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={178} r={15} fill={colors.black1} />
        <Circle cx={x} cy={178} r={6} fill={colors.gray2} />
      </G>
    ))}
  </Slide>
);
