/*
 * Builds the replies of the review service from the data in World. World holds the submitted
 * reviews, while sampleReviews supplies more for a SKU; reviewsOf joins the two and adds the
 * votes, and findReview searches that joined list. The reply builders then rename the fields and
 * turn photo ids into addresses.
 */
import type { Origins } from '../server/origins';
import { findProduct } from '../world/catalogue/products';
import { ratingOf } from '../world/catalogue/ratings';
import { sampleReviews } from '../world/reviews/sampleReviews';
import type { Review, World } from '../world/types';

/**
 * The SKU must belong to a known product, because the title is read without a check. Without
 * reviews the average is sent as null, and ratings that nobody gave are left out of the
 * distribution.
 */
export const toProductReply = (world: World, sku: string) => {
  const { count, average, distribution } = ratingOf(world, sku);
  return {
    Id: sku,
    Name: findProduct(sku)!.title,
    TotalReviewCount: count,
    ReviewStatistics: {
      TotalReviewCount: count,
      AverageOverallRating: count ? average : null,
      RatingDistribution: distribution
        .filter((one) => one.count > 0)
        .map((one) => ({ RatingValue: one.value, Count: one.count })),
    },
  };
};

/** All reviews of a part, the newest first. */
export const reviewsOf = ({ reviews, reviewExtras }: World, sku: string): Review[] =>
  [...reviews.filter((review) => review.sku === sku).toReversed(), ...sampleReviews(sku)].map((review) => {
    // Votes are kept apart from the reviews and added to a copy, so they also work for sample
    // reviews and nothing is counted twice.
    const votes = reviewExtras.votes.get(review.id);
    return votes
      ? {
          ...review,
          helpful: review.helpful + votes.helpful,
          unhelpful: review.unhelpful + votes.unhelpful,
        }
      : review;
  });

/** The id of a sample review begins with the SKU. */
export const findReview = (world: World, id: string) => {
  // A stored review knows its SKU. Any other id loses its last four characters: "123456780003"
  // leads to the SKU "12345678".
  const sku = world.reviews.find((review) => review.id === id)?.sku ?? id.slice(0, -4);
  return reviewsOf(world, sku).find((review) => review.id === id);
};

/**
 * The route for photos builds its pattern from these names too, so a new size gets both an address
 * and a route.
 */
export const photoSizes = ['thumbnail', 'normal', 'large'] as const;

export const toPhotoReply = (id: string, { reviews }: Origins) => ({
  Id: id,
  Sizes: Object.fromEntries(
    photoSizes.map((size) => [size, { Id: size, Url: `${reviews}/photos/${id}/${size}` }]),
  ),
});

/** Writes a time as "2027-03-05T14:07:00.000+00:00". */
const toMoment = (date: Date) => date.toISOString().replace('Z', '+00:00');

export const toReviewReply = (review: Review, origins: Origins) => ({
  Id: review.id,
  ProductId: review.sku,
  Rating: review.rating,
  IsRecommended: review.isRecommended ?? null,
  ReviewText: review.text,
  SubmissionTime: toMoment(review.date),
  Title: review.title,
  UserNickname: review.nickname,
  AdditionalFields: review.vehicle
    ? { Vehicle: { Id: 'Vehicle', Label: 'What vehicle is it for?', Value: review.vehicle } }
    : {},
  Photos: review.photos.map((id) => toPhotoReply(id, origins)),
  Badges: review.badge ? { [review.badge]: { Id: review.badge, BadgeType: 'Custom' } } : {},
  TotalPositiveFeedbackCount: review.helpful,
  TotalNegativeFeedbackCount: review.unhelpful,
  AuthorId: `author-${review.id}`,
});
