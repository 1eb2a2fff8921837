/*
 * Gathers the ways to reach customer service: phone links that sit inside a sentence, a phone
 * button that stands alone, and the opening hours. The links dial fixed numbers by themselves,
 * while the button leaves the press to its parent. The contact block at the end combines button
 * and hours, and opens the dialler for whichever number it shows.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { Body } from '@/components/kv-mobile-components/typography';
import {
  CUSTOMER_SERVICE_HELP_NUMBER,
  SERVICE_SUPPORT_OPENING_HOURS,
  SUPPORT_PHONE_NUMBER,
} from '@/core/constants';
import { Link, Text } from '@/design-system';
import { openUrl } from '@/platform/links';

/** Opens the phone's dialler. Does nothing on a device without one. */
export async function openPhone(phoneNumber: string): Promise<void> {
  // Hyphens are dropped for the dialler, so "12-34" opens "tel:1234". The catch turns a failure
  // into a normal end, which lets callers ignore the promise.
  await openUrl(`tel:${phoneNumber.replaceAll('-', '')}`).catch(() => {});
}

/** Keeps a phone number on one line. */
const withNonBreakingHyphens = (phoneNumber: string) => phoneNumber.replaceAll('-', '\u2011');

/** The customer service number as a link inside a text. */
export const HelpNumberLink = () => (
  <Link onPress={() => void openPhone(CUSTOMER_SERVICE_HELP_NUMBER)}>
    {withNonBreakingHyphens(CUSTOMER_SERVICE_HELP_NUMBER)}
  </Link>
);

/**
 * The handler comes after the spread props, so it stays in place whatever they contain.
 */
export const SupportNumberLink = (props: Pick<ComponentProps<typeof Link>, 'size' | 'style'>) => (
  <Link {...props} onPress={() => void openPhone(SUPPORT_PHONE_NUMBER)}>
    {withNonBreakingHyphens(SUPPORT_PHONE_NUMBER)}
  </Link>
);

/**
 * The explicit space before the link is needed because JSX drops a line break together with the
 * spaces around it.
 */
export const RewardsIDSupport = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Text variant="small-body">
      You can find your ID at the bottom of your Kestrova emails, or call{' '}
      <SupportNumberLink style={{ fontWeight: '700' }} />.
    </Text>
  </View>
);

interface PhoneButtonProps {
  phoneNumber: string;
  onPress: () => void;
}

/**
 * The minimum height of 44 keeps the touch target large around a single line of text, and
 * `alignSelf` stops the button from stretching across its parent.
 */
export const PhoneButton = ({ phoneNumber, onPress }: PhoneButtonProps) => (
  <LinkButton
    title={phoneNumber}
    color={colors.stateBlue}
    onPress={onPress}
    style={{ alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' }}
  />
);

interface OpeningHoursProps {
  /**
   * Leaving this out gives the support hours from the constants; an empty list gives no rows.
   */
  days?: readonly { day: string; hours: string }[];
}

/**
 * Returns an array of rows without a wrapper, so the parent's layout applies to them directly. The
 * day is the key and must not repeat.
 */
export const OpeningHours = ({ days = SERVICE_SUPPORT_OPENING_HOURS }: OpeningHoursProps) =>
  days.map(({ day, hours }) => (
    <View key={day} style={styles.row}>
      <Body color={colors.gray5}>{day}</Body>
      <Body color={colors.gray5} style={styles.hours}>
        {hours}
      </Body>
    </View>
  ));

interface CustomerServiceContactProps {
  /**
   * Missing or empty, it is replaced by the help number, for display and for dialling alike.
   */
  phoneNumber?: string;
  /** Called when the customer presses the number. */
  onClickPhoneNumber?: () => void;
  openingDaysAndHours?: readonly { day: string; hours: string }[];
}

export function CustomerServiceContact({
  phoneNumber,
  onClickPhoneNumber,
  openingDaysAndHours,
}: CustomerServiceContactProps) {
  const shownNumber = phoneNumber || CUSTOMER_SERVICE_HELP_NUMBER;
  // One handler does both, so the number dialled is the number shown. The callback follows at
  // once, without waiting for the dialler.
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

/**
 * With `marginLeft: 'auto'` the hours stay on the right even after wrapping, where `space-between`
 * would put a lone item at the start.
 */
const styles = StyleSheet.create({
  // Large text moves the hours below the day.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 4,
  },
  hours: { marginLeft: 'auto' },
});
