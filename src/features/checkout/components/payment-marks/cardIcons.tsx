/*
 * Draws the card brand icons on a common base. Card supplies the rounded 24 by 16 background, and
 * each icon passes its colours and puts its own paths on top as children. The drawings are hidden
 * from screen readers, so the brand has to be named by whatever stands around them.
 */
import type { ReactNode } from 'react';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';
import { letters } from './letters';

interface CardProps {
  fill: string;
  stroke?: string;
  children: ReactNode;
}

/**
 * Children come after the background, because SVG paints in document order. The outline lies half
 * a unit inside the viewBox, so a border one unit wide isn't cut off at the edge.
 */
const Card = ({ fill, stroke, children }: CardProps) => (
  <Svg aria-hidden viewBox="0 0 24 16" width={24} height={16}>
    <Path
      d="M2.5 .5h19a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-19a2 2 0 0 1-2-2v-11a2 2 0 0 1 2-2z"
      {...{ fill, stroke }}
    />
    {children}
  </Svg>
);

export const VisaIcon = () => (
  <Card fill={colors.white} stroke={colors.gray2}>
    <Path
      d={letters.visa}
      fill="none"
      stroke="#1A1F71"
      strokeWidth={1}
      transform="translate(5 5) scale(1.3 1.5) skewX(-8)"
    />
  </Card>
);

export const AmexIcon = () => (
  <Card fill="#1F72CD">
    <Path
      d={letters.amex}
      fill="none"
      stroke={colors.white}
      strokeWidth={0.9}
      transform="translate(3 5.4) scale(1.2 1.3)"
    />
  </Card>
);

export const MastercardIcon = () => (
  <Card fill={colors.white} stroke={colors.gray2}>
    <Path d="M9.2 3.4a4.6 4.6 0 1 0 0 9.2a4.6 4.6 0 1 0 0-9.2z" fill="#EB001B" />
    <Path d="M14.8 3.4a4.6 4.6 0 1 0 0 9.2a4.6 4.6 0 1 0 0-9.2z" fill="#F79E1B" />
    <Path d="M12 4.35a4.6 4.6 0 0 1 0 7.3a4.6 4.6 0 0 1 0-7.3z" fill="#FF5F00" />
  </Card>
);

/**
 * The orange shape ends at x = 23, where the inner edge of the border begins.
 */
export const DiscoverIcon = () => (
  <Card fill={colors.white} stroke={colors.gray2}>
    <Path d="M10 15c6-.8 10-2.7 13-5.4v3.9a1.5 1.5 0 0 1-1.5 1.5z" fill="#F27712" />
    <Path
      d={letters.discover}
      fill="none"
      stroke="#231F20"
      strokeWidth={1}
      transform="translate(2.8 4.6) scale(.7 .9)"
    />
  </Card>
);

/** For a card of which nobody knows whose it is. */
export const DefaultCardIcon = () => (
  <Card fill={colors.gray3}>
    <Path d="M.5 4.5h23v3h-23z" fill={colors.white} />
  </Card>
);
