/*
 * Shows one saving and chooses its button from the record: what is applied or carries a message
 * can be removed, the rest can be applied. Presses only call the parent, so the row looks the same
 * until a changed `discount` comes in.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import type { CartDiscount } from '../../state/cartRecords';

export type DiscountKind = 'PROMOTION' | 'COUPON';

interface DiscountRowProps {
  discount: CartDiscount;
  /**
   * `kind` is derived from `inStoreDeal`: such a deal is removed as a 'PROMOTION', everything else
   * as a 'COUPON'.
   */
  onRemoveCoupon: (code: string, kind: DiscountKind) => void;
  onApplyCoupon: (code: string) => void;
}

/** A deal or promo code, with a button to remove or apply it. */
export function DiscountRow({ discount, onRemoveCoupon, onApplyCoupon }: DiscountRowProps) {
  // `applied` alone decides about the check mark. A code that isn't applied but has a message
  // therefore shows no check mark, yet gets the remove button and the notice below.
  const { code, name, description, applied, discountMessage, inStoreDeal } = discount;
  return (
    <View style={styles.discount}>
      <View style={styles.row}>
        {applied && <SharedIcon icon={KVIconList.checkFilled} size={16} color={colors.stateGreen} />}
        <View style={styles.texts}>
          {inStoreDeal ? (
            <Body>{name}</Body>
          ) : (
            <>
              <Body bold>{`Promo Code: ${code}`}</Body>
              <Body>{description}</Body>
            </>
          )}
        </View>
        {applied || discountMessage ? (
          <Pressable
            role="button"
            aria-label={`Removes ${code}`}
            onPress={() => onRemoveCoupon(code, inStoreDeal ? 'PROMOTION' : 'COUPON')}
            style={styles.button}
          >
            <SharedIcon icon={KVIconList.closeAndroid} size={26} />
          </Pressable>
        ) : (
          <Pressable
            role="button"
            aria-label={`Applies ${code}`}
            onPress={() => onApplyCoupon(code)}
            style={styles.button}
          >
            <Body underline>Apply</Body>
          </Pressable>
        )}
      </View>
      {!!discountMessage && (
        <View style={styles.notice}>
          <Body color={colors.stateBlue}>{discountMessage}</Body>
        </View>
      )}
    </View>
  );
}

/**
 * The close icon is only 26 wide, so the minimum sizes of `button` enlarge the area to press to
 * 44.
 */
const styles = StyleSheet.create({
  discount: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  button: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  notice: { padding: 12, borderRadius: 4, backgroundColor: colors.gray1 },
});
