/*
 * Draws the marks of the payment methods as SVG, with brand names stroked from shared letter paths
 * instead of set in a font. The five card icons share the Card base, while the gift card, rewards,
 * PayPal, Google Pay and Apple Pay marks have their own viewBox. Every drawing is hidden from
 * screen readers, so the code that shows one must name the payment method itself.
 */
import type { ReactNode } from 'react';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

/** Brand names as stroked paths, 4 units high. */
const brandPaths = {
  visa: 'M0 0l1.5 4l1.5-4M3.9 0v4M7.5 .5c-.6-.8-2.7-.7-2.7 .6c0 1.4 2.8 .6 2.8 2c0 1.3-2.2 1.4-2.8 .5M8.5 4l1.5-4l1.5 4M9 2.7h2',
  amex: 'M0 4l1.5-4l1.5 4M.5 2.7h2M3.9 4v-4l1.8 2.6l1.8-2.6v4M10.9 0h-2.5v4h2.5M8.4 2h2.2M11.8 0l3 4M14.8 0l-3 4',
  discover:
    'M0 0v4h1c2.5 0 2.5-4 0-4zM3.8 0v4M7.4 .5c-.6-.8-2.7-.7-2.7 .6c0 1.4 2.8 .6 2.8 2c0 1.3-2.2 1.4-2.8 .5M11.2 .7c-.9-1.2-2.8-.8-2.8 1.3s1.9 2.5 2.8 1.3M13.7 0c-2.1 0-2.1 4 0 4s2.1-4 0-4zM16.2 0l1.5 4l1.5-4M22.6 0h-2.5v4h2.5M20.1 2h2.2M23.5 4v-4h1.5c1.6 0 1.6 2.2 0 2.2h-1.5M25 2.2l1.2 1.8',
  pay: 'M0 4v-4h1.6c1.6 0 1.6 2.3 0 2.3h-1.6M5.9 1.5v2.5M5.9 2.8c0-1.7-2.2-1.7-2.2 0s2.2 1.7 2.2 0zM6.8 1.5l1.1 2.5M9 1.5l-1.7 3.7',
  pal: 'M0 4v-4h1.6c1.6 0 1.6 2.3 0 2.3h-1.6M5.9 1.5v2.5M5.9 2.8c0-1.7-2.2-1.7-2.2 0s2.2 1.7 2.2 0zM6.8 0v4',
};

/**
 * Without a stroke the background has no border, as with the Amex and default cards.
 */
interface CardProps {
  fill: string;
  stroke?: string;
  children: ReactNode;
}

/**
 * The viewBox and the size are both 24 by 16, so one path unit is one layout unit and the icons
 * can place their children directly in these coordinates.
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

/**
 * Transforms apply from right to left: the letters are slanted, then scaled, then moved. Their
 * height becomes 4 * 1.5 = 6, so they reach from y = 5 to 11, in the middle of the card.
 */
export const VisaIcon = () => (
  <Card fill={colors.white} stroke={colors.gray2}>
    <Path
      d={brandPaths.visa}
      fill="none"
      stroke="#1A1F71"
      strokeWidth={1}
      transform="translate(5 5) scale(1.3 1.5) skewX(-8)"
    />
  </Card>
);

/**
 * The letters are 4 * 1.3 = 5.2 high and start at 5.4, so they too are centred on y = 8.
 */
export const AmexIcon = () => (
  <Card fill="#1F72CD">
    <Path
      d={brandPaths.amex}
      fill="none"
      stroke={colors.white}
      strokeWidth={0.9}
      transform="translate(3 5.4) scale(1.2 1.3)"
    />
  </Card>
);

/**
 * The circles have a radius of 4.6 and centres at x = 9.2 and 14.8, 2.8 from the middle. They
 * cross at 8 ± √(4.6² - 2.8²), which is y = 4.35 and 11.65. The third path fills exactly that
 * overlap and must stay last to cover both circles.
 */
export const MastercardIcon = () => (
  <Card fill={colors.white} stroke={colors.gray2}>
    <Path d="M9.2 3.4a4.6 4.6 0 1 0 0 9.2a4.6 4.6 0 1 0 0-9.2z" fill="#EB001B" />
    <Path d="M14.8 3.4a4.6 4.6 0 1 0 0 9.2a4.6 4.6 0 1 0 0-9.2z" fill="#F79E1B" />
    <Path d="M12 4.35a4.6 4.6 0 0 1 0 7.3a4.6 4.6 0 0 1 0-7.3z" fill="#FF5F00" />
  </Card>
);

/**
 * The word ends at y = 4.6 + 4 * 0.9 = 8.2, above the orange shape, whose highest point is 9.6.
 */
export const DiscoverIcon = () => (
  <Card fill={colors.white} stroke={colors.gray2}>
    <Path d="M10 15c6-.8 10-2.7 13-5.4v3.9a1.5 1.5 0 0 1-1.5 1.5z" fill="#F27712" />
    <Path
      d={brandPaths.discover}
      fill="none"
      stroke="#231F20"
      strokeWidth={1}
      transform="translate(2.8 4.6) scale(.7 .9)"
    />
  </Card>
);

/** For a card of an unknown type. */
export const DefaultCardIcon = () => (
  <Card fill={colors.gray3}>
    <Path d="M.5 4.5h23v3h-23z" fill={colors.white} />
  </Card>
);

/**
 * Takes only a width and derives the height, so the card can't be distorted: a width of 30 gives
 * 30 * 14 / 22 = 19.1. The white bands cross at (7, 7), where the two black triangles of the bow
 * meet.
 */
export const GiftCardIcon = ({ width = 22 }: { width?: number }) => (
  <Svg aria-hidden viewBox="0 0 22 14" width={width} height={(width * 14) / 22}>
    <Path
      d="M1.5 0h19a1.5 1.5 0 0 1 1.5 1.5v11a1.5 1.5 0 0 1-1.5 1.5h-19a1.5 1.5 0 0 1-1.5-1.5v-11a1.5 1.5 0 0 1 1.5-1.5z"
      fill={colors.orange2}
    />
    <Path d="M6 0h2v14h-2zM0 6h22v2h-22z" fill={colors.white} />
    <Path d="M7 7l-3.5-3.2v3.400zM7 7l3.5-3.2v3.400z" fill={colors.darkBlack} />
  </Svg>
);

/**
 * Strings such as "30px" are accepted as well as numbers.
 */
interface KvRewardsIconProps {
  width?: number | string;
  height?: number | string;
}

/**
 * Card and star are one path. The star's points run the other way round, and reversing them would
 * fill the star in.
 */
export const KvRewardsIcon = ({ width = '24px', height = '24px' }: KvRewardsIconProps) => (
  <Svg testID="rewards-card-icon" aria-hidden viewBox="0 0 24 24" width={width} height={height}>
    <Path
      d="M4 4H20A2 2 0 0 1 22 6V18A2 2 0 0 1 20 20H4A2 2 0 0 1 2 18V6A2 2 0 0 1 4 4ZM12 7L10.5 10.4L6.8 10.8L9.6 13.2L8.8 16.8L12 14.9L15.2 16.8L14.4 13.2L17.2 10.8L13.5 10.4Z"
      fill={colors.orange2}
    />
  </Svg>
);

/**
 * Width and height are independent. If they don't match the 20 by 5.6 viewBox, the logo is centred
 * with space left over.
 */
interface PayPalLogoProps {
  width?: number;
  height?: number;
  /** Replaces PayPal's own two colours. */
  tint?: string;
}

const word = { fill: 'none', strokeWidth: 0.95 };

/**
 * One tint replaces both colours, so the two words then look alike. Leaving it undefined keeps the
 * blues.
 */
export const PayPalLogo = ({ width = 66, height = 17, tint }: PayPalLogoProps) => (
  <Svg aria-hidden viewBox="0 0 20 5.6" width={width} height={height}>
    <Path {...word} d={brandPaths.pay} stroke={tint ?? '#003087'} transform="translate(1.6 .5) skewX(-10)" />
    <Path {...word} d={brandPaths.pal} stroke={tint ?? '#0079C1'} transform="translate(11.8 .5) skewX(-10)" />
  </Svg>
);

/** PayPal's icon in the same size as the card icons. */
export const PaypalIcon = () => (
  <Svg aria-hidden viewBox="0 0 24 16" width={24} height={16}>
    <Path
      d="M2.5 .5h19a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-19a2 2 0 0 1-2-2v-11a2 2 0 0 1 2-2z"
      fill="#FFFFFF"
      stroke="#5B5D5B"
    />
    <Path
      {...word}
      d={brandPaths.pay}
      stroke="#003087"
      transform="translate(3.2 5.8) scale(.95 1) skewX(-10)"
    />
    <Path
      {...word}
      d={brandPaths.pal}
      stroke="#0079C1"
      transform="translate(12.9 5.8) scale(.95 1) skewX(-10)"
    />
  </Svg>
);

interface GooglePayIconProps {
  /** The colour of the text, for dark backgrounds. */
  color?: string;
  /**
   * Without the frame the arcs and letters stand directly on the parent's background, so the
   * colour has to suit that background.
   */
  isFramed?: boolean;
}

/** Fills its container. */
export const GooglePayIcon = ({ color = '#3C4043', isFramed = true }: GooglePayIconProps) => (
  <Svg aria-hidden viewBox="0 0 752 400" width="100%" height="100%">
    {isFramed && (
      <Path
        d="M200 12h352a188 188 0 0 1 0 376h-352a188 188 0 0 1 0-376z"
        fill="#FFFFFF"
        stroke="#3C4043"
        strokeWidth={14}
      />
    )}
    <Path d="M290 150a72 72 0 0 0-100-6" fill="none" stroke="#EA4335" strokeWidth={30} />
    <Path d="M190 144a72 72 0 0 0-8 92" fill="none" stroke="#FBBC04" strokeWidth={30} />
    <Path d="M182 236a72 72 0 0 0 100 12" fill="none" stroke="#34A853" strokeWidth={30} />
    <Path d="M282 248a72 72 0 0 0 22-54h-64" fill="none" stroke="#4285F4" strokeWidth={30} />
    <Path
      d={brandPaths.pay}
      fill="none"
      stroke={color}
      strokeWidth={0.8}
      transform="translate(362 124) scale(28 34)"
    />
  </Svg>
);

/** For orders that were paid on an iPhone. */
export const ApplePayIcon = () => (
  <Svg aria-hidden viewBox="0 0 121 52" width="100%" height="100%">
    <Path
      d="M24 17c-4-3-14-2-14 10c0 9 6 17 10 17c2 0 2-1 4-1s2 1 4 1c4 0 8-5 9-11c-6-3-6-10-1-13c-3-4-8-5-12-3zM24 14c0-5 3-8 7-9c1 5-3 9-7 9z"
      fill="#000000"
    />
    <Path
      d={brandPaths.pay}
      fill="none"
      stroke="#000000"
      strokeWidth={0.8}
      transform="translate(50 12) scale(6.8 7)"
    />
  </Svg>
);
