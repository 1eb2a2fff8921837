import { Image, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import {
  SHORT_WINDOW_PICTURE_HEIGHT,
  useIsShortWindow,
} from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { RATIOS } from '@/core/constants';
import { CategoriesList } from '../../components/categories/CategoriesList';
import { getShopImage } from '../../components/categories/getShopImage';
import { NoResults } from '../../components/no-results/NoResults';
import VehicleBar from '../../components/vehicle-bar/VehicleBar';
import type { ShopNavigation, ShopRoute } from './shopLevels';
import { useShopScreen } from './useShopScreen';

function Hero({ title, isRoot }: { title: string; isRoot: boolean }) {
  const isShort = useIsShortWindow();
  const picture = getShopImage(title);
  if (!picture) return null;
  const ratio = isRoot ? RATIOS.SHOP_HEADER : RATIOS.SUB_CAT_HEADER;
  return (
    <View accessible role="heading" aria-label={title} accessibilityHint="page-header">
      <Image
        source={picture}
        resizeMode="contain"
        style={{
          alignSelf: 'center',
          width: '100%',
          height: 'auto',
          maxHeight: isShort ? SHORT_WINDOW_PICTURE_HEIGHT : undefined,
          aspectRatio: 1 / ratio,
        }}
      />
    </View>
  );
}

/** One level of the categories. The last level links to shelves. */
export function ShopScreen(props: { navigation: ShopNavigation; route: ShopRoute }) {
  const { isRoot, vehicle, isBusy, isEmpty, ...list } = useShopScreen(props);
  const title = props.route.params?.title ?? 'Shop';
  if (isEmpty) return <NoResults testID="category-no-results" accessibilityLabel="category-no-results" />;
  return (
    <View style={styles.screen}>
      <VehicleBar vehicleInfo={vehicle} />
      <View style={styles.list}>
        <CategoriesList
          {...list}
          shouldShowIcon={isRoot}
          imageHero={<Hero title={title.toLowerCase()} isRoot={isRoot} />}
        />
        <Loading isLoading={isBusy} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1 },
});
