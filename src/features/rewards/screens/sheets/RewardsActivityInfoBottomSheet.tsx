/*
 * Explains when credits arrive and offers the support number with its opening hours. The number on
 * the button and the one that is dialled come from the same constant.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { TitledSheet } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Body } from '@/components/kv-mobile-components/typography';
import { SUPPORT_PHONE_NUMBER } from '@/core/constants';
import type { RootRoutes } from '@/navigation/routes';
import { OpeningHours, openPhone, PhoneButton } from '../../components/customerService';

/** Says when credits are applied, and how to reach customer service. */
export function RewardsActivityInfoBottomSheet({
  navigation,
}: StackScreenProps<RootRoutes, 'RewardsActivityInfoBottomSheet'>) {
  // Closes the sheet before the phone opens, so that the customer comes back to the activity
  // screen and not to the sheet.
  const call = () => {
    navigation.goBack();
    void openPhone(SUPPORT_PHONE_NUMBER);
  };
  return (
    <TitledSheet title="Rewards Support">
      <Body style={{ marginBottom: 16 }}>
        Credits and Rewards will be applied to your account once your entire order has been processed.
      </Body>
      <Body>For questions or concerns contact customer service at</Body>
      <PhoneButton phoneNumber={SUPPORT_PHONE_NUMBER} onPress={call} />
      <OpeningHours />
    </TitledSheet>
  );
}
