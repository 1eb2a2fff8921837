import { StyleSheet } from 'react-native';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import type { HomeBlock } from '../../state/homeBlocks';
import { FeaturedCategories } from '../cards/FeaturedCategories';
import { CSProductRecommendations } from './CSProductRecommendations';

/** What lies further down on Home. */
export function LaterBlock({ block }: { block: HomeBlock }) {
  switch (block.kind) {
    case 'categories':
      return <FeaturedCategories />;
    case 'recommendations':
      return <CSProductRecommendations />;
    case 'feedback':
      return <FeedbackButton type="button" style={styles.feedback} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ feedback: { marginTop: 24, marginHorizontal: 16 } });
