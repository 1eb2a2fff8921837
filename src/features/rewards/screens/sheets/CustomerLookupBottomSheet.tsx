import type { StackScreenProps } from '@react-navigation/stack';
import type { RootRoutes } from '@/navigation/routes';
import { CustomerServiceContact } from '../../components/customer-service/CustomerServiceContact';
import { RewardsSheet } from './RewardsSheet';

/** Help with looking a rewards account up. */
export const CustomerLookupBottomSheet = ({
  navigation,
}: StackScreenProps<RootRoutes, 'CustomerLookupBottomSheet'>) => (
  <RewardsSheet title="Questions or Concerns?">
    <CustomerServiceContact onClickPhoneNumber={navigation.goBack} />
  </RewardsSheet>
);
