/*
 * Builds the page of a product as a column of cards. After the feature flags are known,
 * `ProductPage` loads the product, its prices and its rating separately, and each section appears
 * once its own data is there. The main section and the matching parts for a job share one ref for
 * the chosen fulfillment option. When the product goes away for a reload, the page scrolls back to
 * the top.
 */
import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components';
import { getProductRecommendationsEnabledPDP } from '@/core/configuration/globalConfig';
import { getMonetateFlagsInitialized } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import { getProductRating } from '@/features/reviews/api/reviewsApi';
import { createSpecifications, Specifications } from '../../components/about/Specifications';
import { Description } from '../../components/about/Description';
import { Prop65Warning } from '../../components/about/Prop65Warning';
import { prop65SKUs } from '../../state/prop65';
import { CompleteTheJobSection } from '../../components/complete-the-job/CompleteTheJobSection';
import { ProductDetailsSkeletonLoader } from '../../components/ProductDetailsSkeletonLoader';
import { ProductRecommendations } from '../../components/recommendations/ProductRecommendations';
import type { Job } from '../../state/addJobToCart';
import type { ProductDetails } from '../../state/productDetailsRecords';
import { useCompleteTheJobItems } from '../../state/useCompleteTheJobItems';
import { ProductDetailsSection } from './ProductDetailsSection';
import { type ProductPageProps, useProduct } from './useProduct';
import { ProductReviews, showAllReviews } from './ProductReviews';
import { SharePrompt } from './SharePrompt';
import { useProductAnalytics } from './useProductAnalytics';
import { useReturnToCart } from './useReturnToCart';

const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

function AboutProduct({ product }: { product: ProductDetails }) {
  const { description, features, skuNumber } = product;
  const specifications = useMemo(() => createSpecifications(product), [product]);
  // Each condition stands outside its `Card`, because an empty card would still show its padding
  // as a white band. A description of nothing but spaces counts as empty.
  return (
    <>
      {(!!description.trim() || features.length > 0) && (
        <Card>
          <Description
            productDescription={description}
            productFeatures={features}
            onOpen={() => trackEvent('Seemore_Product_Description_click')}
          />
        </Card>
      )}
      {specifications.length > 0 && (
        <Card>
          <Specifications
            productSpecifications={specifications}
            onOpen={() => trackEvent('Seemore_Product_Specification_click')}
          />
        </Card>
      )}
      {prop65SKUs.has(skuNumber) && (
        <Card>
          <Prop65Warning specialMessage />
        </Card>
      )}
    </>
  );
}

/**
 * `JobParts` loads the items itself, so it takes all other properties of `Job` and passes them on
 * unchanged.
 */
type JobPartsProps = Omit<Job, 'completeTheJobItems'> & { product?: ProductDetails };

/** A separate component, so that its data doesn't render the whole page again. */
function JobParts({ product, ...others }: JobPartsProps) {
  const { data: job } = useCompleteTheJobItems(product);
  // Shows nothing while the items load, or if `displayAffinity` isn't set.
  return (
    job?.displayAffinity && <CompleteTheJobSection completeTheJobItems={job.affinityItems} {...others} />
  );
}

function ProductPage(props: ProductPageProps) {
  const { navigation, route } = props;
  const { params } = route;
  const scrollView = useRef<ScrollView>(null);
  const { addMonetateEvent } = useTrackMonetateEvent();
  // `ProductDetailsSection` and `JobParts` get this same ref. What one of them stores there, the
  // other can read later, and storing it renders nothing again.
  const selectedFulfillmentRef = useRef<SkuFulfillmentOption>(undefined);
  const { product, basicInfo, prices, reload } = useProduct(props);
  // The SKU of the route fills in until the product has loaded, so the rating doesn't have to wait
  // for the product.
  const { name, skuNumber = params.skuNumber ?? '' } = product ?? {};
  // A rating that the route brings is shown at once. `initialData` counts only while the cache has
  // no entry for this SKU. The result can be null, which stands for no ratings, while undefined
  // means that they are still loading.
  const { data: ratings } = useQuery({
    queryKey: ['product-rating', skuNumber],
    queryFn: () => getProductRating(skuNumber),
    enabled: !!skuNumber,
    initialData: params.ratings,
  });
  const showsRecommendations = useAppSelector(getProductRecommendationsEnabledPDP);
  // The product is held back until the prices are settled. It is passed on after a failure too,
  // since only 'loading' withholds it.
  useProductAnalytics(prices === 'loading' ? undefined : product, params, addMonetateEvent);
  useReturnToCart(props);

  // The name is missing while the product loads again. The condition keeps the old title for that
  // time.
  useEffect(() => {
    if (name) navigation.setOptions({ title: name });
  }, [name, navigation]);

  // After a change of vehicle or store, the page starts at the top.
  const isReady = !!product;
  // Depends on whether there is a product, not on the object itself. A product that is merely
  // replaced by a newer object leaves the scroll position alone.
  useEffect(() => {
    if (!isReady) scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [isReady]);

  // Without any reviews, or before they are known, a press on the stars leads to the end of the
  // page, where the review card is.
  const onRatingPress = () => {
    if (product && ratings?.totalReviewCount) showAllReviews({ product, ratings, navigation });
    else scrollView.current?.scrollToEnd({ animated: true });
  };

  // The review card has to stay last in the scroll view, because `onRatingPress` scrolls to the
  // end to reach it. `JobParts` gets no product until the prices have loaded. `SharePrompt` stands
  // outside the scroll view, so it doesn't scroll with the page, and it needs both a name and
  // `seoUrl`.
  return (
    <>
      <ScrollView
        ref={scrollView}
        // Content that loads above must not push away what the customer is reading.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        contentContainerStyle={styles.page}
      >
        <ProductDetailsSection
          {...{ params, product, basicInfo, prices, reload, ratings, addMonetateEvent, onRatingPress }}
          selectedFulfillmentRef={selectedFulfillmentRef}
        />
        <JobParts
          product={prices === 'loaded' ? product : undefined}
          selectedFulfillmentRef={selectedFulfillmentRef}
          addMonetateEvent={addMonetateEvent}
        />
        {product && <AboutProduct product={product} />}
        {product && showsRecommendations && (
          <ProductRecommendations featureEnabled page="ProductDetailsScreen" sku={product.skuNumber} />
        )}
        {product && (
          <Card>
            <ProductReviews {...{ product, ratings, navigation }} />
          </Card>
        )}
      </ScrollView>
      {name && params.seoUrl && <SharePrompt seoUrl={params.seoUrl} name={name} />}
    </>
  );
}

/** The page of one part. Waits until the app knows which back end serves the catalogue. */
export function ProductDetailsScreen(props: ProductPageProps) {
  // The check has a component of its own because hooks can't be called conditionally. The loading
  // and the analytics in `ProductPage` begin only when that component is mounted.
  const isInitialized = useAppSelector(getMonetateFlagsInitialized);
  return isInitialized ? <ProductPage {...props} /> : <ProductDetailsSkeletonLoader style={styles.loading} />;
}

/**
 * The gap lets the grey of the page show between the white cards.
 */
const styles = StyleSheet.create({
  loading: { paddingTop: 16 },
  page: { gap: 8, backgroundColor: colors.gray2 },
  card: { padding: 16, backgroundColor: colors.white },
});
