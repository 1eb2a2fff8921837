import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { Body } from '@/components/kv-mobile-components/typography';
import { CUSTOMER_SERVICE_HELP_NUMBER } from '@/core/constants';
import { SERVICE_SUPPORT_OPENING_HOURS } from '@/core/session/accountTexts';
import { openPhone } from './openPhone';

interface CustomerServiceContactProps {
  phoneNumber?: string;
  /** Called along with the dialler. */
  onClickPhoneNumber?: () => void;
  openingDaysAndHours?: readonly { day: string; hours: string }[];
}

export function CustomerServiceContact({
  phoneNumber,
  onClickPhoneNumber,
  openingDaysAndHours = SERVICE_SUPPORT_OPENING_HOURS,
}: CustomerServiceContactProps) {
  const shownNumber = phoneNumber || CUSTOMER_SERVICE_HELP_NUMBER;
  const call = () => {
    void openPhone(shownNumber);
    onClickPhoneNumber?.();
  };
  return (
    <View>
      <Body>Contact Customer Service by phone at:</Body>
      <LinkButton title={shownNumber} color={colors.stateBlue} onPress={call} style={styles.number} />
      {openingDaysAndHours.map(({ day, hours }) => (
        <View key={day} style={styles.row}>
          <Body color={colors.gray5}>{day}</Body>
          <Body color={colors.gray5}>{hours}</Body>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  number: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
});
