import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { productList } from '../../backend/catalogue/productList';
import { skuRecord } from '../../backend/catalogue/skuRecord';
import { createWorld } from '../../backend/world/createWorld';
import { store as appStore } from '@/core/store/store';
import { mapShelfItemResponseRA } from '@/features/catalogue/api/shelfMappers';
import { mapSkuDetailsToProductList } from '@/features/catalogue/api/skuDetails';
import { smallBatches } from '@/features/catalogue/components/product-list/ProductTiles';
import { ShelfProductItem } from '@/features/catalogue/components/product-tile/ShelfProductItem';
import type { Product } from '@/features/catalogue/state/productRecords';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import type { StoreDetails } from '@/features/stores/api/wire';
import { updatePreferredStore } from '@/features/stores/state/storesSlice';
import { withReduxProvider } from '@/navigation/start/withReduxProvider';

/**
 * 500 tiles of a shelf, and a baseline: the same list with React Native's own elements. `showTiles` shows one of them,
 * or nothing.
 */
type Kind = 'shop' | 'plain' | 'none';
const COUNT = 500;

const world = createWorld(new Date());
const store = world.stores[0]!;
const onShelf = world.products.filter(({ shelf }) => shelf.name === 'Brake Pads').slice(0, COUNT);

async function makeProducts(): Promise<Product[]> {
  const { imageHostUrl: pictures } = (globalThis as { __ENVIRONMENT__?: { imageHostUrl: string } })
    .__ENVIRONMENT__!;
  const origins = { pictures } as Parameters<typeof productList>[4];
  const pages = Array.from({ length: Math.ceil(COUNT / 12) }, (_, i) =>
    mapShelfItemResponseRA({
      categoryProducts: productList('Brake Pads', onShelf, world, { path: '', pageNumber: i + 1 }, origins),
    }),
  );
  const products = (await Promise.all(pages)).flatMap((page) => page.productList);
  const details = onShelf.map((product) => skuRecord(product, world, store));
  return mapSkuDetailsToProductList(details, null, products).map((product) => ({
    ...product,
    vehicleFitmentLabel: 'FIT',
  }));
}

appStore.dispatch(
  updatePreferredStore({ storeNumber: store.storeNumber, address1: '7310 Dodge St' } as StoreDetails),
);
appStore.dispatch(
  setVehicleState({
    defaultVehicle: {
      catalogVehicleId: '1',
      displayName: '2019 Honda Civic',
    } as GarageVehicle,
  }),
);

const PlainTile = ({ item }: { item: Product }) => (
  <View style={styles.tile}>
    <Image source={{ uri: item.imageUrl.replace('image/2', 'image/6') }} style={styles.picture} />
    <View style={styles.details}>
      <Text style={styles.name}>{item.name}</Text>
      <Text style={styles.small}>
        Part #{item.partNumber} SKU #{item.skuNumber}
      </Text>
      <Text style={styles.small}>★★★★★ {item.overallRating}</Text>
      <Text style={styles.small}>{item.warranty}</Text>
      <Text style={styles.price}>${item.price}</Text>
      <Text style={styles.small}>Location: {item.location}</Text>
      <Text style={styles.fitment}>Fits your 2019 Honda Civic</Text>
      {item.fulfillmentOptions!.slice(0, 3).map((option, i) => (
        <Text key={i} style={styles.small}>
          {option.displayLabel}
        </Text>
      ))}
      <Pressable role="button" style={styles.button}>
        <Text style={styles.label}>ADD TO CART</Text>
      </Pressable>
    </View>
  </View>
);

const addMonetateEvent = () => {};
const rows = {
  shop: ({ item }: { item: Product }) => (
    <ShelfProductItem item={item} addMonetateEvent={addMonetateEvent} onRetryDetails={() => {}} />
  ),
  plain: ({ item }: { item: Product }) => <PlainTile item={item} />,
};
const navigation = { navigate: () => {}, isFocused: () => true } as never;
const route = { key: 'Shelf', name: 'Shelf', params: {} };

function Page() {
  const [products, setProducts] = useState<Product[]>();
  const [kind, setKind] = useState<Kind>('none');
  useEffect(() => {
    void makeProducts().then((products) => {
      setProducts(products);
      Object.assign(globalThis, { showTiles: setKind });
    });
  }, []);
  if (!products || kind === 'none') return null;
  return (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>
        <View style={styles.page}>
          <FlatList testID="shelf-list" data={products} renderItem={rows[kind]} {...smallBatches} />
        </View>
      </NavigationRouteContext>
    </NavigationContext>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill },
  tile: { flexDirection: 'row', gap: 12, padding: 16, borderBottomWidth: 8, borderBottomColor: '#E5E5E5' },
  picture: { width: 100, height: 100 },
  details: { flex: 1, gap: 4 },
  name: { fontSize: 14, fontWeight: '600', lineHeight: 21 },
  small: { fontSize: 12, lineHeight: 16 },
  price: { fontSize: 30, fontWeight: '800', lineHeight: 36 },
  fitment: { marginVertical: 12, padding: 16, borderWidth: 1, borderColor: '#1F7400', borderRadius: 4 },
  button: { alignItems: 'center', marginTop: 24, padding: 14, borderRadius: 24, backgroundColor: '#202124' },
  label: { color: '#FFFFFF' },
});

registerRootComponent(withReduxProvider(Page));
