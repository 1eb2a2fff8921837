import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Body } from '@/components/kv-mobile-components/typography';

export const NoServiceHistory = () => (
  <EmptyList picture={<SharedIcon icon={KVIconList.listTimer} size={64} color="#8F9196" />}>
    <Body size={2} color={colors.gray4} style={{ textAlign: 'center' }}>
      Log your vehicle’s service history to help you keep up with the condition of your vehicle and any
      recurring problems.
    </Body>
  </EmptyList>
);
