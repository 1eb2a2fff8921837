/*
 * Draws the pieces of a page about one product and the stores that have it: the product itself,
 * the customer's own store, and an item with a button for another store. Nothing here holds state
 * or loads data: records come in as props, and a press goes back to the parent through `onSelect`.
 * Both kinds of store row pass their record through `getAddressOf` into `StoreAddress`, so
 * addresses look the same in both.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { Button } from '@/design-system/button/Button';
import { StoreOpenStatus } from '../../components/StoreOpenStatus';
import type { ProductInfo, StoreRecord } from '../../state/storeRecords';

/**
 * An empty `partNumber` leaves out the second caption. The `!!` there turns it into `false`,
 * because React Native doesn't accept a bare string outside a text component.
 */
type PartItemProps = Pick<ProductInfo, 'imageUrl' | 'name' | 'partNumber'>;

/** The product to find in a store. */
export const PartItem = ({ imageUrl, name, partNumber }: PartItemProps) => (
  <>
    <View style={styles.part}>
      <KVImage source={{ uri: imageUrl }} style={styles.image} />
      <View style={styles.grow}>
        <Caption>{name}</Caption>
        {!!partNumber && <Caption>{`Part #${partNumber}`}</Caption>}
      </View>
    </View>
    <View style={styles.band} />
  </>
);

/**
 * `id` is needed only where another element refers to the address, as the button in
 * `CheckNearbyStoresItem` does.
 */
interface StoreAddressProps {
  address: string;
  city: string;
  state: string;
  zipCode: string;
  id?: string;
  style?: StyleProp<ViewStyle>;
}

const StoreAddress = ({ address, city, state, zipCode, id, style }: StoreAddressProps) => (
  <View id={id} style={style}>
    <Title size={5} bold style={styles.capitals}>
      {address}
    </Title>
    <Caption style={styles.capitals}>{`${city}, ${state} ${zipCode}`}</Caption>
  </View>
);

/**
 * Shortens the code to five characters, so "12345-6789" becomes "12345", and a shorter one stays
 * whole. Picking the four fields also keeps the rest of the record out of the props that are
 * spread into `StoreAddress`.
 */
const getAddressOf = ({ address, city, state, zipCode }: StoreRecord) => ({
  address,
  city,
  state,
  zipCode: zipCode.slice(0, 5),
});

/**
 * The distance is fixed text and isn't read from the record.
 */
export const YourStore = ({ store }: { store: StoreRecord }) => (
  <View testID="your-store">
    <View style={styles.store}>
      <StoreAddress {...getAddressOf(store)} style={styles.grow} />
      <Caption testID="miles-text" aria-label="miles-text">
        0 mi
      </Caption>
    </View>
    <View style={styles.band} />
  </View>
);

/**
 * The address and the button's description must use the same id, so both get it here. It is unique
 * in a list as long as no store number appears twice.
 */
const getAddressId = ({ storeNum }: StoreRecord) => `address-${storeNum}`;

/**
 * `onSelect` gets no argument, so the parent has to bind it to this row's store.
 */
interface CheckNearbyStoresItemProps {
  store: StoreRecord;
  isBusy: boolean;
  onSelect: () => void;
}

/** A store that has the product, with a button to make it the preferred one. */
export const CheckNearbyStoresItem = ({ store, isBusy, onSelect }: CheckNearbyStoresItemProps) => (
  // Without an `aria-label`: in a list, a phone's screen reader would read it instead of the texts.
  <View testID={`nearby-store-item-${store.storeNum}`} style={styles.item}>
    <StoreOpenStatus store={store} showDistance />
    <View style={styles.choice}>
      <StoreAddress {...getAddressOf(store)} id={getAddressId(store)} style={styles.address} />
      <Button
        loading={isBusy}
        onPress={onSelect}
        style={styles.button}
        attributes={{
          testID: 'set-store-button',
          accessibilityLabel: 'Set Store',
          ...describeBy(getAddressId(store), store.address),
        }}
      >
        SET STORE
      </Button>
    </View>
  </View>
);

export const ItemSeparator = () => <View style={styles.separator} />;

/**
 * `address` and `button` share a row 3 to 2. In a list 344 wide, the padding leaves 312 and the
 * gap 300, so the address gets 180 and the button 120.
 */
const styles = StyleSheet.create({
  grow: { flex: 1 },
  capitals: { textTransform: 'uppercase' },
  band: { height: 8, backgroundColor: colors.gray1 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  image: { width: 50, height: 50 },
  store: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  item: { gap: 8, padding: 16 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  address: { flex: 3 },
  button: { flex: 2 },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: colors.gray1 },
});
