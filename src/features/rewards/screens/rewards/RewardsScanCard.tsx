/*
 * Draws the balance, the rewards ID as a barcode with the same ID as text below it, and the button
 * that adds the card to a wallet. All data comes in through props; the ID feeds the barcode, the
 * text and the wallet pass alike, so the three can't differ.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Barcode } from '@/components/kv-mobile-components/barcode/Barcode';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { AddToWalletButton } from '../../components/wallet/AddToWalletButton';

interface RewardsScanCardProps {
  /** The rewards ID, which the stores scan. */
  barcodeText: string;
  /**
   * May be undefined; it goes to `formatPrice` without a default.
   */
  balance?: number;
  firstName: string;
  lastName: string;
  /**
   * Not used for the layout here, only passed on to the wallet button.
   */
  isModal: boolean;
}

export function RewardsScanCard({
  barcodeText,
  balance,
  firstName,
  lastName,
  isModal,
}: RewardsScanCardProps) {
  // Keeps the same object between renders until the ID or a name changes, so that the wallet
  // button doesn't get a new `rewardsPassInfo` each time the parent renders.
  const rewardsPassInfo = useMemo(
    () => ({ firstName, lastName, rewardsNumber: barcodeText }),
    [barcodeText, firstName, lastName],
  );
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Title size={4}>Available Balance</Title>
        <Title size={3}>{formatPrice(balance)}</Title>
      </View>
      <View style={styles.box}>
        <Barcode value={barcodeText} height={30} />
        <Caption>Kestrova Rewards ID</Caption>
        <Body bold>{barcodeText}</Body>
      </View>
      <AddToWalletButton rewardsPassInfo={rewardsPassInfo} isModal={isModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 4,
    backgroundColor: colors.white,
    elevation: 3,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.25,
    shadowRadius: 3,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  box: { alignItems: 'center', gap: 4, paddingVertical: 16, borderRadius: 4, backgroundColor: colors.gray1 },
});
