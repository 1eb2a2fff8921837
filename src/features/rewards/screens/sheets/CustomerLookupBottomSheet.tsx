import type { StackScreenProps } from '@react-navigation/stack';
import { TitledSheet } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import type { RootRoutes } from '@/navigation/routes';
import { CustomerServiceContact } from '../../components/customerService';

/** Offers help with the search for a rewards account. */
export const CustomerLookupBottomSheet = ({
  navigation,
}: StackScreenProps<RootRoutes, 'CustomerLookupBottomSheet'>) => (
  <TitledSheet title="Questions or Concerns?">
    <CustomerServiceContact onClickPhoneNumber={navigation.goBack} />
  </TitledSheet>
);
