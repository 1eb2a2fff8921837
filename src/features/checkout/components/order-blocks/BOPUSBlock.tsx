import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { Prop65Warning } from '@/features/product-details/components/about/Prop65Warning';
import { getProp65Info } from '@/features/product-details/state/prop65';
import type { CheckoutItem, PickUpAddress } from '../../state/checkoutRecords';
import { SectionTitle } from '../DividedSection';
import { DeliveryAddressCard } from './DeliveryAddressCard';
import { PickupStoreIcon } from './icons';
import { ProductThumbnailList } from './ProductThumbnailList';
import { TextLink } from './TextLink';

interface BOPUSBlockProps {
  items: readonly CheckoutItem[];
  pickUpAddress: PickUpAddress;
  onBottomSheetOpen: () => void;
  isLast: boolean;
  /** The store is in California. */
  showProp65Warning: boolean;
}

/** The items that are picked up together, and the store. */
export const BOPUSBlock = ({
  items,
  pickUpAddress,
  onBottomSheetOpen,
  isLast,
  showProp65Warning,
}: BOPUSBlockProps) => (
  <View style={styles.block}>
    <View style={styles.title}>
      <PickupStoreIcon />
      <SectionTitle>Store Pick Up</SectionTitle>
    </View>
    <DeliveryAddressCard addressType="BOPUS" address={pickUpAddress} withBackground />
    <View style={styles.items}>
      <View style={styles.header}>
        <Title size={5}>Pick Up Items</Title>
        <TextLink
          title="View Instructions"
          accessibilityLabel="View In-Store Pickup Instructions"
          testID="BOPUS-button"
          onPress={onBottomSheetOpen}
        />
      </View>
      <ProductThumbnailList
        items={items}
        renderBelow={(item) => {
          const { hasProp65, isSpecialMessage } = getProp65Info([item], showProp65Warning);
          return hasProp65 && <Prop65Warning specialMessage={isSpecialMessage} style={styles.warning} />;
        }}
      />
    </View>
    {!isLast && <View style={styles.line} />}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  items: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.gray2 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  warning: { width: '100%', paddingHorizontal: 6 },
  line: { height: 1, backgroundColor: colors.gray1 },
});
