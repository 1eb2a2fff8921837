/*
 * Draws one suggested item as a card with two separate press targets: the picture and texts open
 * the product page, and the button beside or below them adds the item. The callbacks take no
 * arguments because the list binds the item beforehand. The card keeps no state of its own, so it
 * shows no progress or result of an add; useAddOns takes care of that.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { Button, Cart } from '@/design-system';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import { Rating } from '@/features/reviews/components/Rating';
import { formatRating } from '@/features/reviews/components/formatRating';
import type { CartAddOnItem } from '../../state/cartRecords';

interface ItemAddOnProps {
  item: CartAddOnItem;
  /**
   * Called for a press on the picture, price, rating or title, which form a single link.
   */
  onOpenPDP: () => void;
  onAdd: () => void;
}

/** A suggested item, with a button to add it. */
export function ItemAddOn({ item, onOpenPDP, onAdd }: ItemAddOnProps) {
  // May be missing, in which case the price stands alone in its row. The captions carry spoken
  // labels, since a bare "(12)" wouldn't tell a listener that it counts reviews.
  const { ratings } = item;
  // When stacked, the card turns into a column whose `flex-end` alignment puts the button at the
  // right edge. The product then needs `alignSelf: 'stretch'` to keep the full width. Side by
  // side, `flex: 1` gives it the width that the button leaves.
  const isStacked = useIsStacked();
  return (
    <View style={[styles.card, isStacked && styles.column]} testID="cart-add-on">
      <Pressable
        role="link"
        onPress={onOpenPDP}
        style={[styles.product, isStacked ? styles.aboveButton : styles.besideButton]}
      >
        <KVImage source={{ uri: getImageUrl(item.productImage) }} resizeMode="contain" style={styles.image} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Body bold>{formatPrice(item.productPrice)}</Body>
            {ratings && (
              <View style={styles.ratings}>
                <Rating rated={ratings.rating} size={12} ratingBackgroundColor={colors.gray2} readonly />
                <Caption aria-label={`Rating ${ratings.rating} out of 5 stars`}>
                  {formatRating(ratings.rating)}
                </Caption>
                <Caption
                  aria-label={`${ratings.numberOfReviews} reviews`}
                >{`(${ratings.numberOfReviews})`}</Caption>
              </View>
            )}
          </View>
          <Caption numberOfLines={3}>{item.productTitle}</Caption>
        </View>
      </Pressable>
      <Button
        variant="secondary"
        startIcon={Cart}
        onPress={onAdd}
        attributes={{ accessibilityLabel: `Add ${item.productTitle}` }}
      >
        ADD
      </Button>
    </View>
  );
}

/**
 * The minimum height matches the loading placeholder in AdditionalItemsList. Picture and padding
 * need just 44 + 2 * 12 = 68, so the card grows only when the texts are taller than 58. The shadow
 * properties work on iOS, `elevation` on Android.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 82,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
    elevation: 2,
  },
  column: { flexDirection: 'column', alignItems: 'flex-end' },
  aboveButton: { alignSelf: 'stretch' },
  besideButton: { flex: 1 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  image: { width: 44, height: 44 },
  texts: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  // When they don't fit beside the price, all of them move to the next line.
  ratings: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
