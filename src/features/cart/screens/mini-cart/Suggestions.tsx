/*
 * Picks one of two sources of suggested parts and lists them below the added product. Both sources
 * are requested on each mount. Parts for the same job win as soon as they arrive, otherwise the
 * recommendations are used once both have finished loading. Each source is mapped to the same
 * product shape, so the rows needn't know where a part came from beyond the finding method. A
 * failed add in a row comes back up and is shown above the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Rect } from 'react-native-svg';
import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useReportEachVisit } from '@/analytics/screens/useReportEachVisit';
import { colors, ContentLoader } from '@/components/kv-mobile-components';
import { Divider, ExclamationCircle, Icon, Text } from '@/design-system';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { isAvailable, useCompleteTheJobItems } from '@/features/product-details/state/useCompleteTheJobItems';
import { useProductRecommendations } from '@/features/product-details/state/useProductRecommendations';
import type { CartProduct } from '../../api/addProductToCart';
import { MiniCartListItem } from './MiniCartListItem';
import { mapCTJItem, mapProductRecommendationsItem } from './suggestionMappers';

const Loading = () => (
  <>
    <Divider />
    <ContentLoader animate height={300}>
      <Rect x="0" y="30" width="244" height="28" />
      <Rect x="0" y="90" width="100%" height="84" />
      <Rect x="0" y="190" width="100%" height="84" />
    </ContentLoader>
  </>
);

/**
 * Takes plain text only, because the same string goes to the spoken alert and to the screen. In
 * this module the name hides the built-in Error.
 */
export function Error({ children }: { children: string }) {
  useSpokenAlert(children);
  return (
    <View style={styles.error} role="alert">
      <Icon svg={ExclamationCircle} color="error" />
      <Text>{children}</Text>
    </View>
  );
}

/** Other parts for the same job. If there are none, parts that other customers have bought with it. */
function useSuggestions(product: CartProduct) {
  // Hooks can't be called conditionally, so the recommendations are requested, and their view
  // reported, even when the job's parts are the ones shown.
  const job = useCompleteTheJobItems(product);
  const recommendations = useProductRecommendations('MiniCart', product.skuNumber);
  const { addMonetateEvent } = useTrackMonetateEvent();
  // Reports one view each time the mini cart opens.
  useReportEachVisit(!recommendations.isLoading && recommendations, ({ data }) =>
    addMonetateEvent({ pageView: 'MiniCart', recordImpression: data?.recTokens }, true),
  );
  // Doesn't wait for the recommendations. The first item is cut before filtering: with the
  // product, A and B, of which B is unavailable, the result is A. Filtering first could remove the
  // product itself, and the cut would then take A.
  if (job.data)
    return {
      isLoading: false,
      title: 'Complete the Job',
      found: ProductFindingMethod.Affinity,
      // The first is the product itself.
      items: job.data.affinityItems.slice(1).filter(isAvailable).map(mapCTJItem),
    };
  // Loading lasts until both requests are done, because the job's parts could still take over.
  // Entries without a monetateItem are dropped: the mapper would give them an empty name and an
  // empty SKU number, and the list uses that number as its key.
  return {
    isLoading: job.isLoading || recommendations.isLoading,
    title: recommendations.data?.title,
    found: ProductFindingMethod.Certona,
    items: recommendations.data?.itemData
      .filter(({ monetateItem }) => monetateItem)
      .map(mapProductRecommendationsItem),
  };
}

export function Suggestions({ product }: { product: CartProduct }) {
  const { isLoading, title, found, items } = useSuggestions(product);
  // One flag serves all rows. Each add clears it first, so a new try in one row also removes the
  // message left by another.
  const [hasFailed, setHasFailed] = useState(false);

  // Has to come before the check for items, which are also undefined while loading and would leave
  // the space empty.
  if (isLoading) return <Loading />;
  if (!items?.length) return null;
  return (
    <Animated.View entering={FadeIn}>
      <Divider />
      <Text weight="bold" size="137" lineHeight={1.25} style={styles.title} attributes={{ role: 'heading' }}>
        {title}
      </Text>
      {hasFailed && <Error>Sorry, an unexpected error occurred. Please try again.</Error>}
      {items.map((item) => (
        <MiniCartListItem
          key={item.skuNumber}
          item={item}
          shouldOpenMiniCart={false}
          setError={setHasFailed}
          productFindingMethod={found}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16 },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    padding: 12,
    borderLeftWidth: 4,
    borderColor: colors.stateRed,
    backgroundColor: colors.softRed,
  },
});
