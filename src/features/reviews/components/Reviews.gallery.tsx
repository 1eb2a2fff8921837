import { useState } from 'react';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import type { ProductReview } from '../state/reviewRecords';
import { Rating } from './Rating';
import { RatingSnapshot } from './RatingSnapshot';
import { ReviewItem } from './ReviewItem';
import { type StarFilterOption, toggleFilter } from './reviewsFilterOptions';
import { ReviewsHeader } from './ReviewsHeader';

const review: ProductReview = {
  id: '1',
  rating: 4,
  isRecommended: true,
  title: 'Quiet',
  reviewText: 'No squeal, no dust.',
  submissionTime: '2026-03-05T14:07:00.000+00:00',
  userNickname: 'Mike R',
  additionalFields: {
    vehicle: { id: 'Vehicle', label: 'What vehicle is it for?', value: '2019 Honda Civic' },
  },
  photos: [],
  badges: { verifiedPurchaser: {} },
  totalPositiveFeedbackCount: 12,
  totalNegativeFeedbackCount: 1,
  authorId: '1',
};

const bare: ProductReview = {
  ...review,
  rating: 1,
  isRecommended: null,
  title: '',
  userNickname: '',
  additionalFields: { vehicle: {} },
  badges: { incentivizedReview: {} },
};

const long: ProductReview = {
  ...review,
  title: 'The only ones that have ever lasted on my truck, and I have tried all of them',
  userNickname: 'Fleet Manager Kim who looks after forty delivery vans in three states',
  reviewText: 'They stop fine, day in and day out, loaded or empty. '.repeat(12),
  totalPositiveFeedbackCount: 12_345,
};

function RatingInput() {
  const [rated, setRated] = useState(0);
  return <Rating rated={rated} size={32} onIconTap={setRated} />;
}

function Snapshot() {
  const [filters, setFilters] = useState<StarFilterOption[]>([]);
  return (
    <RatingSnapshot
      selectedReviewFilters={filters}
      onSnapshotPress={(option) => setFilters(toggleFilter(filters, option))}
      totalReviewCount={8}
      ratingDistribution={[
        { ratingValue: 5, count: 7 },
        { ratingValue: 2, count: 1 },
      ]}
    />
  );
}

const ignore = () => {};

export default {
  'stars: 0, 2.5 and 4.3': [0, 2.5, 4.3].map((rated) => (
    <Rating key={rated} rated={rated} ratingBackgroundColor={colors.gray2} />
  )),
  'stars to press': <RatingInput />,
  'stars from the far end': <Rating direction="row-reverse" rated={4.3} />,
  'header without reviews': <ReviewsHeader title="Reviews" productRating={null} onAddReview={ignore} />,
  'header with one': (
    <ReviewsHeader
      title="Reviews"
      productRating={{ overallRating: 4, totalReviewCount: 1 }}
      onAddReview={ignore}
      onReviewsPress={ignore}
    />
  ),
  snapshot: <Snapshot />,
  review: <ReviewItem review={review} />,
  'a short one': <ReviewItem review={bare} />,
  'a long one': <ReviewItem review={long} />,
};
