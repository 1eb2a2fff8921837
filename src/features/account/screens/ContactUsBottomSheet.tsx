import type { StackScreenProps } from '@react-navigation/stack';
import { TitledSheet } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { SERVICE_SUPPORT_OPENING_HOURS, SUPPORT_PHONE_NUMBER } from '@/core/constants';
import { CustomerServiceContact } from '@/features/rewards/components/customerService';
import type { RootRoutes } from '@/navigation/routes';

/** The phone number for questions about orders and warranties. */
export const ContactUsBottomSheet = ({
  navigation,
}: StackScreenProps<RootRoutes, 'ContactUsBottomSheet'>) => (
  <TitledSheet title="Questions?">
    <CustomerServiceContact
      phoneNumber={SUPPORT_PHONE_NUMBER}
      openingDaysAndHours={SERVICE_SUPPORT_OPENING_HOURS}
      onClickPhoneNumber={navigation.goBack}
    />
  </TitledSheet>
);
