import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Title } from '@/components/kv-mobile-components/typography';
import { SERVICE_SUPPORT_OPENING_HOURS, SUPPORT_PHONE_NUMBER } from '@/core/constants';
import { CustomerServiceContact } from '@/features/rewards/components/customer-service/CustomerServiceContact';
import type { RootRoutes } from '@/navigation/routes';

/** Whom to call about orders and warranties. */
export function ContactUsBottomSheet({ navigation }: StackScreenProps<RootRoutes, 'ContactUsBottomSheet'>) {
  return (
    <SheetScrollView contentContainerStyle={styles.sheet}>
      <Title size={3} role="heading" style={styles.title}>
        Questions?
      </Title>
      <CustomerServiceContact
        phoneNumber={SUPPORT_PHONE_NUMBER}
        openingDaysAndHours={SERVICE_SUPPORT_OPENING_HOURS}
        onClickPhoneNumber={navigation.goBack}
      />
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16 },
  title: { marginBottom: 16 },
});
