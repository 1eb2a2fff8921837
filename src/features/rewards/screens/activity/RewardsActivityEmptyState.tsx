/*
 * Fills an empty rewards activity list with a picture and a short message.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Overline } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';

/**
 * Hidden from screen readers, as the picture only decorates the message.
 */
const RewardsEmptyStateIcon = () => (
  <Svg aria-hidden viewBox="0 0 71 43" width={71} height={43}>
    <Path fill={colors.gray4} d="M48 0h23v23l-8-8-22.500 22.500L26 23 6 43l-6-6 26-26 14.500 14.500L57 9z" />
  </Svg>
);

/**
 * Both shown and passed as the announcement; the `\n` splits the visible text into two lines.
 */
const TEXT = 'No Rewards activity found in date \n selection.';

export const RewardsActivityEmptyState = () => (
  <EmptyList picture={<RewardsEmptyStateIcon />} announcement={TEXT}>
    <Overline style={{ textAlign: 'center' }}>{TEXT}</Overline>
  </EmptyList>
);
