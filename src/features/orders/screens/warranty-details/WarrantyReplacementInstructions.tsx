/*
 * Gathers the data for a replacement in one card: the customer from the session, the part and the
 * transaction from the warranty, and the preferred store through MyStoreDetails. The two tables
 * are prepared by getWarrantyInfoTableContents, so this code only lays out their rows. Each row
 * places its label and value side by side unless the layout is stacked.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KVCard } from '@/components/kv-mobile-components/cards/KVCard';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { formattedPhoneNumber, toTitleCase } from '@/core/formatters';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import type { WarrantyRecord } from '../../state/warrantyRecords';
import { getWarrantyInfoTableContents, type WarrantyInfoTableRow } from '../../state/warrantyTexts';
import { MyStoreDetails } from './MyStoreDetails';

/** With large text, the value is below its label. */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={!useIsStacked() && styles.row}>{children}</View>
);

/**
 * Returns the rows as a plain array without a view of its own. The title is the key, so titles
 * must be unique within one table.
 */
const WarrantyInfoTable = ({ contents }: { contents: WarrantyInfoTableRow[] }) =>
  contents.map(({ title, value, accessibilityLabel }) => (
    <Row key={title}>
      <Body aria-label={accessibilityLabel} style={styles.label}>
        {title}
      </Body>
      <Body bold>{value}</Body>
    </Row>
  ));

/** The data that a store needs to replace the part. */
export function WarrantyReplacementInstructions({ warranty }: { warranty: WarrantyRecord }) {
  // These describe the signed-in customer, not the warranty. A missing first or last name is
  // filtered out before joining, so "Ann" alone gets no extra space.
  const { firstName, lastName, phoneNumber } = useAppSelector(customerInfoSelector);
  const { partDetails, transactionDetails } = getWarrantyInfoTableContents(warranty);
  return (
    <KVCard style={styles.card}>
      <View>
        <Row>
          <Body bold style={styles.who}>
            Name
          </Body>
          <Body numberOfLines={1}>{toTitleCase([firstName, lastName].filter(Boolean).join(' '))}</Body>
        </Row>
        <Row>
          <Body bold style={styles.who}>
            Phone
          </Body>
          <Body>{formattedPhoneNumber(phoneNumber)}</Body>
        </Row>
      </View>
      <View>
        <Title role="heading">Part Details</Title>
        <WarrantyInfoTable contents={partDetails} />
      </View>
      <View>
        <Title role="heading">Transaction Details</Title>
        <WarrantyInfoTable contents={transactionDetails} />
      </View>
      <MyStoreDetails />
    </KVCard>
  );
}

/**
 * The minimum widths line up the values of neighbouring rows, and a longer label can still grow.
 */
const styles = StyleSheet.create({
  card: { gap: 16, marginTop: 0, marginHorizontal: 0, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  who: { minWidth: 48 },
  label: { minWidth: 112 },
});
