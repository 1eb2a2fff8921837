/*
 * Composes the rewards logo from a badge and two coloured words set side by side, and exposes it
 * as a component with a fixed title.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { badge, beside, word } from '@/design-system/logos/compose';
import { createLogo } from '@/design-system/logos/createLogo';

/**
 * Created once for the module, so renders share the same component type.
 */
const Logo = createLogo('KestrovaRewardsLogo', () =>
  beside(
    6,
    badge(26, { ground: colors.orange2, letter: colors.white, nut: colors.darkBlack }),
    word('KESTROVA', 23, colors.darkBlack),
    word('REWARDS', 23, colors.red2),
  ),
);

/**
 * The width may be a percentage; the height is a plain number, by default the 26 that the badge is
 * given.
 */
interface KestrovaRewardsLogoProps {
  width?: number | `${number}%`;
  height?: number;
}

export const KestrovaRewardsLogo = ({ width = 300, height = 26 }: KestrovaRewardsLogoProps) => (
  <Logo title="Kestrova Rewards" width={width} height={height} />
);
