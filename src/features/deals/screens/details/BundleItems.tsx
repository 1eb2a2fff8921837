/*
 * Sums up a deal in a box: a row of part pictures joined by plus signs, with a link that unfolds
 * the deal's description. Whether it is unfolded is local state, so it starts folded each time the
 * box is mounted.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body } from '@/components/kv-mobile-components/typography';
import { Add, Icon, Link } from '@/design-system';
import type { DealDetails, FilledConstraint } from '../../state/dealRecords';

/**
 * Further parts are left out of the row. The details screen still lists all of them below the box.
 */
const MAX_PICTURES = 4;

interface BundleItemsProps {
  constraints: readonly FilledConstraint[];
  /**
   * Undefined if the details have no entry for the deal. The description is left out then.
   */
  deal?: DealDetails['deals'][string];
}

/** Pictures of the parts in a deal, with the deal's description. */
export function BundleItems({ constraints, deal }: BundleItemsProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // The plus sign comes before each picture but the first, so three parts get two signs. The row
  // is hidden from screen readers, which find the parts by name in the cards further down the
  // details screen.
  return (
    <View style={styles.box}>
      <View style={styles.row} aria-hidden>
        {constraints.slice(0, MAX_PICTURES).map(({ id, minQty, selectedSku }, index) => (
          <Fragment key={id}>
            {index > 0 && <Icon svg={Add} size={4} color="primary" />}
            <View>
              <KVImage
                source={{ uri: selectedSku.productImageUrl }}
                resizeMode="contain"
                style={styles.image}
              />
              <View style={styles.badge}>
                <Text style={styles.quantity}>{minQty}</Text>
              </View>
            </View>
          </Fragment>
        ))}
      </View>
      {isExpanded && !!deal && <Body>{deal.description}</Body>}
      <Link size="small" onPress={() => setIsExpanded(!isExpanded)} style={styles.link}>
        {isExpanded ? 'Hide Deal Details' : 'See Deal Details'}
      </Link>
    </View>
  );
}

/**
 * The badge is placed relative to the View around its picture and sticks out by 4 at the lower
 * right corner. Its radius of 9 is half the minimum size of 18, which makes it round, and as the
 * sizes are minimums it can grow with longer numbers or larger text.
 */
const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderWidth: 1, borderColor: colors.gray8, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  image: { width: 50, height: 50 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    minWidth: 18,
    minHeight: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.black,
  },
  quantity: { color: colors.white, fontSize: 11, fontWeight: '700' },
  link: { alignSelf: 'flex-end' },
});
