import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import type { CarouselEntry, FeaturedContentEntry } from '../../state/contentRecords';
import type { HomeBlock } from '../../state/homeBlocks';
import { FeaturedCategories } from '../cards/FeaturedCategories';
import type { FeaturedCategory } from '../cards/featuredCategoryList';
import { TargeterCarousel } from '../cards/TargeterCarousel';
import { CSBanner } from './CSBanner';
import { CSProductRecommendations } from './CSProductRecommendations';

/** Leaves out slides without a picture, which would be empty pages. */
const CSCarousel = ({ content: { carousel_content: slides = [] } }: { content: CarouselEntry }) => (
  <TargeterCarousel
    autoScroll
    targeters={slides.flatMap(({ link: imageLink = '', image }) =>
      image?.image_url ? { imageLink, imagePath: image.image_url, altText: image.alt_text } : [],
    )}
  />
);

type FeaturedItem = NonNullable<FeaturedContentEntry['feature_content']>[number];

export const mapCSToFeaturedItem = ({ link = '', image, label = '' }: FeaturedItem): FeaturedCategory => ({
  imageURL: { uri: image?.image_url ?? '' },
  CTALink: link,
  text: label,
});

const CSFeaturedCategories = ({ content }: { content?: FeaturedContentEntry }) => (
  <FeaturedCategories categories={content && (content.feature_content ?? []).map(mapCSToFeaturedItem)} />
);

/** A block further down on Home. Memoized, because new content mostly moves the blocks without changing them. */
export const LazyBlock = memo(function LazyBlock({ block }: { block: HomeBlock }) {
  switch (block.kind) {
    case 'banner':
      return (
        <View style={styles.picture}>
          <CSBanner content={block.content} testID="homescreen-banner" />
        </View>
      );
    case 'carousel':
      return (
        <View style={styles.carousel}>
          <CSCarousel content={block.content} />
        </View>
      );
    case 'categories':
      return <CSFeaturedCategories content={block.content} />;
    case 'recommendations':
      return <CSProductRecommendations />;
    case 'feedback':
      return <FeedbackButton type="button" style={styles.feedback} />;
    default:
      return null;
  }
});

const styles = StyleSheet.create({
  picture: { marginVertical: 8, marginHorizontal: 16, borderRadius: 8, overflow: 'hidden' },
  carousel: { marginVertical: 8, marginHorizontal: 16 },
  feedback: { marginTop: 24, marginHorizontal: 16 },
});
