/*
 * Takes a promo code from the field or from a listed offer, and shows the savings in up to two
 * groups. The typed code lives here, while the savings, the error and the loading state come from
 * the parent. Typed codes go through `submit`, which runs one at a time. Offers in the list call
 * `onAddCoupon` directly and leave the field as it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, FloatingLabelTextField } from '@/components/kv-mobile-components';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import type { CartDiscount } from '../../state/cartRecords';
import { type DiscountKind, DiscountRow } from './DiscountRow';

interface PromoCodeProps {
  errorMessage: string;
  /** Ignored while another saving is being changed. Then `onAnswer` isn't called either. */
  onAddCoupon: (code: string, onAnswer?: () => void) => Promise<void>;
  onRemoveCoupon: (code: string, kind: DiscountKind) => void;
  isLoading: boolean;
  onFocus: () => void;
  /**
   * `deals` appear first, under "Deals", and `promotions` after them, under "Promo". Codes must be
   * unique within each list, because they serve as keys.
   */
  discounts: { promotions: readonly CartDiscount[]; deals: readonly CartDiscount[] };
}

/** A field for promo codes, and the list of savings. */
export function PromoCode({
  errorMessage,
  onAddCoupon,
  onRemoveCoupon,
  isLoading,
  onFocus,
  discounts: { promotions, deals },
}: PromoCodeProps) {
  const [code, setCode] = useState('');
  const [runOne, isSubmitting] = useOneAtATime();

  // The field is cleared only when `onAnswer` is called, so an ignored code stays there. The
  // keyboard passes its own text, which doesn't depend on `code` being up to date. The button must
  // call `submit()` without an argument: as a direct `onPress` handler, it would take the press
  // event for the code.
  const submit = (newCode = code) => runOne(() => onAddCoupon(newCode, () => setCode('')));

  const hasSavings = promotions.length + deals.length > 0;
  // An empty group gives `false`, which renders nothing, not even its title.
  const renderGroup = (title: string, group: readonly CartDiscount[]) =>
    group.length > 0 && (
      <View style={styles.group}>
        <Subtitle bold>{title}</Subtitle>
        {group.map((discount) => (
          <DiscountRow
            key={discount.code}
            discount={discount}
            onRemoveCoupon={onRemoveCoupon}
            onApplyCoupon={(offeredCode) => void onAddCoupon(offeredCode)}
          />
        ))}
      </View>
    );

  // The button shows loading only if both flags are set. `isLoading` alone may belong to a change
  // made from the list, which doesn't set `isSubmitting`.
  return (
    <View style={styles.root}>
      <Title role="heading">Have A Promo Code?</Title>
      <View style={styles.row}>
        <FloatingLabelTextField
          label="Enter Promo Code"
          value={code}
          onChangeText={setCode}
          errorMessage={errorMessage}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          onFocus={onFocus}
          onSubmitEditing={({ nativeEvent }) => void submit(nativeEvent.text)}
          style={styles.field}
        />
        <Button
          variant="secondary"
          loading={isSubmitting && isLoading}
          onPress={() => void submit()}
          style={styles.apply}
        >
          APPLY
        </Button>
      </View>
      {/* Rendered even when empty: screen readers only announce changes in a region that was there before. */}
      <View aria-live="polite" style={hasSavings ? styles.savings : styles.noSavings}>
        {hasSavings && (
          <>
            <Title role="heading" style={styles.applied}>
              Applied Savings
            </Title>
            {renderGroup('Deals', deals)}
            {renderGroup('Promo', promotions)}
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The empty live region is still a child of `root` and gets its gap of 12. The negative margin of
 * `noSavings` takes that back.
 */
const styles = StyleSheet.create({
  root: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  field: { flex: 1 },
  apply: { height: 56 },
  savings: { gap: 12 },
  noSavings: { marginTop: -12 },
  applied: { marginTop: 12 },
  group: { gap: 8, paddingTop: 12, borderTopWidth: 1, borderColor: colors.gray2 },
});
