import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { SERVICE_SUPPORT_OPENING_HOURS, SUPPORT_PHONE_NUMBER } from '@/core/session/accountTexts';
import { CustomerServiceContact } from '@/features/rewards/components/customer-service/CustomerServiceContact';
import type { RootRoutes } from '@/navigation/routes';

/** Whom to call about orders and warranties. */
export function ContactUsBottomSheet({ navigation }: StackScreenProps<RootRoutes, 'ContactUsBottomSheet'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
      <Title size={3} role="heading" style={styles.title}>
        Questions?
      </Title>
      <CustomerServiceContact
        phoneNumber={SUPPORT_PHONE_NUMBER}
        openingDaysAndHours={SERVICE_SUPPORT_OPENING_HOURS}
        onClickPhoneNumber={navigation.goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, backgroundColor: colors.white },
  title: { marginBottom: 16 },
});
