/*
 * Shows a receipt icon and a message when the chosen range has no orders.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Body } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';

/**
 * The drawing scales with `size` from its 24-unit `viewBox`, so 76 enlarges it without changing
 * the path.
 */
const ReceiptIcon = ({ size = 24 }: { size?: number }) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={size} height={size}>
    <Path
      d="M4 2l2 1.500l2-1.500l2 1.500l2-1.500l2 1.500l2-1.500l2 1.500l2-1.500v20l-2-1.500l-2 1.500l-2-1.500l-2 1.500l-2-1.500l-2 1.500l-2-1.500l-2 1.500zM7 7v1.800h10v-1.800zM7 11v1.800h10v-1.800zM7 15v1.800h6v-1.800z"
      fill={colors.gray6}
    />
  </Svg>
);

/**
 * Used both as the visible text and as the announcement, so an edit changes both. The newline
 * forces a break on the screen.
 */
const TEXT = 'No orders found for the selected \n date range.';

export const OrderHistoryEmptyState = () => (
  <EmptyList picture={<ReceiptIcon size={76} />} announcement={TEXT}>
    <Body style={{ textAlign: 'center' }}>{TEXT}</Body>
  </EmptyList>
);
