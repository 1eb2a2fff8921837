/*
 * Draws the top of the warranty details: an icon, a title and, unless the warranty is a lifetime
 * one, a line with the expiry date. Status and expiry are worked out from the record on each
 * render instead of being kept in state, so a new render is enough to refresh them. The same
 * `expiresSoon` flag switches both the title and the wording of the date line, which keeps the two
 * in step.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { toTitleCase } from '@/core/formatters';
import { useRerenderOnReturn } from '@/core/useRerenderOnReturn';
import { WarrantyStatusIcon } from '../../components/WarrantyStatusIcon';
import { type WarrantyRecord, WarrantyStatus } from '../../state/warrantyRecords';
import {
  formatWarrantyDate,
  getWarrantyExpiry,
  getWarrantyStatus,
  isLifetimeWarranty,
} from '../../state/warrantyTexts';

function describeExpiry(days: number): string {
  // 0 and 1 get wordings of their own, so the plural is never used for a single day: 1 gives
  // "expires tomorrow", 5 gives "expires in 5 days".
  if (days === 0) return 'This warranty expires today';
  return days === 1 ? 'This warranty expires tomorrow' : `This warranty expires in ${days} days`;
}

const WarrantyExpirationText = ({ warranty }: { warranty: WarrantyRecord }) => {
  const { daysLeft, expiresSoon } = getWarrantyExpiry(warranty);
  const date = formatWarrantyDate(warranty.warrantyTerms.expirationTimestamp);
  if (!expiresSoon)
    return (
      <Body aria-label={`Expiration date: ${date}`}>
        {'Exp '}
        <Body bold>{date}</Body>
      </Body>
    );
  return (
    <Body>
      {`${describeExpiry(daysLeft)} `}
      <Body bold color={colors.stateRed}>
        {date}
      </Body>
    </Body>
  );
};

export function WarrantyStatusHeader({ warranty }: { warranty: WarrantyRecord }) {
  // Nothing is passed in or handed back, as the values below only need to be computed again.
  useRerenderOnReturn();
  const status = getWarrantyStatus(warranty);
  const isActive = status === WarrantyStatus.ACTIVE;
  return (
    <View style={[styles.header, isActive && styles.active]}>
      <WarrantyStatusIcon status={status} />
      <View style={styles.texts}>
        <Title role="heading">
          {getWarrantyExpiry(warranty).expiresSoon
            ? 'Warranty Expiring Soon'
            : `${toTitleCase(status)} Warranty`}
        </Title>
        {!isLifetimeWarranty(warranty) && <WarrantyExpirationText warranty={warranty} />}
      </View>
    </View>
  );
}

/**
 * Red is the border of any status but active. `active` comes later in the style array, so its
 * green replaces the red.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 4,
    borderColor: colors.stateRed,
  },
  active: { borderColor: colors.stateGreen },
  texts: { flex: 1 },
});
