/*
 * Fills the place of an empty service history with an icon and a text that invites the customer to
 * log one.
 */
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Body } from '@/components/kv-mobile-components/typography';

/**
 * Used twice, as the visible text and as the spoken one, so both stay the same.
 */
const TEXT =
  'Log your vehicle’s service history to help you keep up with the condition of your vehicle and any recurring problems.';

export const NoServiceHistory = () => (
  <EmptyList picture={<SharedIcon icon={KVIconList.listTimer} size={64} color="#8F9196" />} spoken={TEXT}>
    <Body size={2} color={colors.gray4} style={{ textAlign: 'center' }}>
      {TEXT}
    </Body>
  </EmptyList>
);
