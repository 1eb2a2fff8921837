/*
 * Lists the cards and credits applied to an order, each with its amount, kind, masked number and a
 * remove button. The list holds no state: a tap passes the whole card to the callback, and a row
 * disappears when the caller supplies a shorter list.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { Path, Svg } from '@/platform/svg';
import type { PaymentAccount } from '../../state/checkoutRecords';

/**
 * Hidden from screen readers, since the text beside it already describes the card.
 */
const FulfillmentCircleCheckIcon = () => (
  <Svg aria-hidden viewBox="0 0 25 24" width={25} height={24}>
    <Path
      d="M12.5 1a11 11 0 1 0 0 22a11 11 0 1 0 0-22z"
      fill="none"
      stroke={colors.stateGreen}
      strokeWidth={2}
    />
    <Path d="M7 12.5l4 4l7.5-8.5" fill="none" stroke={colors.stateGreen} strokeWidth={2} />
  </Svg>
);

interface AppliedCardsProps {
  /**
   * Each paymentRefToken must be unique in the list, because it is the React key of the row and
   * part of the button's test ID.
   */
  giftCards: PaymentAccount[];
  /**
   * Called straight from the tap, without a confirmation in between.
   */
  onRemove: (card: PaymentAccount) => void;
}

export const AppliedCards = ({ giftCards, onRemove }: AppliedCardsProps) => (
  <View>
    <Title size={4} role="heading" bold style={styles.title}>
      Applied Cards or Credit
    </Title>
    {giftCards.map((card) => {
      // Anything other than GIFTCARD is shown as a merchandise credit, so a further payment method
      // in the list would get that name and colour too.
      const isGiftCard = card.paymentMethod === 'GIFTCARD';
      const name = isGiftCard ? 'Gift Card' : 'Merchandise Credit';
      // Formatted once for both the visible text and the spoken label, so the two agree. The label
      // for a gift card reads like "Remove $25.00 Gift Card ending in 1234".
      const amount = formatPrice(card.appliedAmount);
      return (
        <View key={card.paymentRefToken} style={styles.row}>
          <FulfillmentCircleCheckIcon />
          <View style={styles.card}>
            <Body bold>{amount}</Body>
            <View style={styles.kind}>
              <View style={[styles.dot, !isGiftCard && styles.credit]} />
              <Caption color={colors.black}>{`${name} *${card.maskedAccountNumber}`}</Caption>
            </View>
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={`Remove ${amount} ${name} ending in ${card.maskedAccountNumber}`}
            testID={`gift-card-remove-button-${card.paymentRefToken}`}
            onPress={() => onRemove(card)}
            style={styles.remove}
          >
            <SharedIcon icon={KVIconList.closeFilled} size={28} color={colors.gray9} />
          </TouchableOpacity>
        </View>
      );
    })}
  </View>
);

/**
 * The order in the style array matters for the dot: credit follows dot and replaces its orange
 * with blue. The remove button measures 44 by 44 around an icon of 28, to be easier to hit.
 */
const styles = StyleSheet.create({
  title: { paddingBottom: 16, lineHeight: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: colors.gray2,
  },
  card: { flex: 1 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.orange2 },
  credit: { backgroundColor: colors.blue2 },
  remove: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
