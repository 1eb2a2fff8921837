/*
 * Shows a phone number as a link button. It doesn't dial by itself: the parent decides what a
 * press does.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';

interface PhoneButtonProps {
  phoneNumber: string;
  onPress: () => void;
}

export const PhoneButton = ({ phoneNumber, onPress }: PhoneButtonProps) => (
  <LinkButton
    title={phoneNumber}
    color={colors.stateBlue}
    onPress={onPress}
    style={{ alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' }}
  />
);
