/*
 * Draws the star as a hole in the card: its points run against the direction of the card's
 * outline, so the nonzero fill rule leaves them empty and the background shows through.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

interface KvRewardsIconProps {
  width?: number | string;
  height?: number | string;
}

/** The badge of the rewards programme: a card with a star. */
export const KvRewardsIcon = ({ width = '24px', height = '24px' }: KvRewardsIconProps) => (
  <Svg testID="rewards-card-icon" aria-hidden viewBox="0 0 24 24" width={width} height={height}>
    <Path
      d="M4 4H20A2 2 0 0 1 22 6V18A2 2 0 0 1 20 20H4A2 2 0 0 1 2 18V6A2 2 0 0 1 4 4ZM12 7L10.5 10.4L6.8 10.8L9.6 13.2L8.8 16.8L12 14.9L15.2 16.8L14.4 13.2L17.2 10.8L13.5 10.4Z"
      fill={colors.orange2}
    />
  </Svg>
);
