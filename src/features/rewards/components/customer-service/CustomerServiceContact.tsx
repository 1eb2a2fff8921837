/*
 * Puts the phone number and opening hours of customer service together. A press on the number
 * opens the dialler and then informs the parent.
 */
import { View } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';
import { CUSTOMER_SERVICE_HELP_NUMBER } from '@/core/constants';
import { OpeningHours } from './OpeningHours';
import { openPhone } from './openPhone';
import { PhoneButton } from './PhoneButton';

interface CustomerServiceContactProps {
  phoneNumber?: string;
  /** Called along with the dialler. */
  onClickPhoneNumber?: () => void;
  openingDaysAndHours?: readonly { day: string; hours: string }[];
}

export function CustomerServiceContact({
  phoneNumber,
  onClickPhoneNumber,
  openingDaysAndHours,
}: CustomerServiceContactProps) {
  // An empty string falls back to the help number too, which a default parameter wouldn't do.
  const shownNumber = phoneNumber || CUSTOMER_SERVICE_HELP_NUMBER;
  // The dialler isn't awaited, so the parent hears of the press whether or not a dialler opens.
  const call = () => {
    void openPhone(shownNumber);
    onClickPhoneNumber?.();
  };
  return (
    <View>
      <Body>Contact Customer Service by phone at:</Body>
      <PhoneButton phoneNumber={shownNumber} onPress={call} />
      <OpeningHours days={openingDaysAndHours} />
    </View>
  );
}
