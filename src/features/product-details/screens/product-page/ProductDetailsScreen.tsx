import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components';
import { getMonetateFlagsInitialized } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';
import { createSpecifications } from '../../components/about/createSpecifications';
import { Description } from '../../components/about/Description';
import { Prop65Warning } from '../../components/about/Prop65Warning';
import { Specifications } from '../../components/about/Specifications';
import { ProductDetailsSection } from './ProductDetailsSection';
import type { ProductPageProps } from './ProductPageProps';
import { useProduct } from './useProduct';

/** Parts whose warning names the chemical. */
const prop65SKUs = new Set(['751678', '480319', '547881', '480327', '1227957']);

function ProductPage(props: ProductPageProps) {
  const { navigation, route } = props;
  const { product, ...prices } = useProduct(props);
  const name = product?.name;

  useEffect(() => {
    if (name) navigation.setOptions({ title: name });
  }, [name, navigation]);

  const specifications = product ? createSpecifications(product) : [];
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ProductDetailsSection known={route.params} product={product} {...prices} />
      {product && (!!product.description.trim() || product.features.length > 0) && (
        <View style={styles.card}>
          <Description
            productDescription={product.description}
            productFeatures={product.features}
            onOpen={() => trackEvent('Seemore_Product_Description_click')}
          />
        </View>
      )}
      {specifications.length > 0 && (
        <View style={styles.card}>
          <Specifications
            productSpecifications={specifications}
            onOpen={() => trackEvent('Seemore_Product_Specification_click')}
          />
        </View>
      )}
      {product && prop65SKUs.has(product.skuNumber) && (
        <View style={styles.card}>
          <Prop65Warning specialMessage />
        </View>
      )}
    </ScrollView>
  );
}

/** The page of one part. It is asked for once it's decided which back end serves the catalogue. */
export function ProductDetailsScreen(props: ProductPageProps) {
  const isDecided = useAppSelector(getMonetateFlagsInitialized);
  return isDecided ? (
    <ProductPage {...props} />
  ) : (
    <ProductDetailsSection known={props.route.params} prices="loading" />
  );
}

const styles = StyleSheet.create({
  page: { gap: 8, backgroundColor: colors.gray2 },
  card: { padding: 16, backgroundColor: colors.white },
});
