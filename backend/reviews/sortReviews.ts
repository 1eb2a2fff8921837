import type { Review } from '../world/types';

const measures: Record<string, (review: Review) => number> = {
  HasPhotos: ({ photos }) => Number(photos.length > 0),
  Helpfulness: ({ helpful, unhelpful }) => helpful - unhelpful,
  Rating: ({ rating }) => rating,
  SubmissionTime: ({ date }) => date.getTime(),
};

/**
 * Sorts by a text such as "Helpfulness:desc,Rating:asc". The second criterion decides between reviews that are equal
 * in the first.
 */
export const sortReviews = (reviews: Review[], sort = '') => {
  const orders = sort.split(',').flatMap((part) => {
    const [name = '', direction] = part.split(':');
    const measure = measures[name];
    return measure ? [{ measure, sign: direction === 'asc' ? 1 : -1 }] : [];
  });
  return reviews.toSorted((one, other) => {
    for (const { measure, sign } of orders) {
      const difference = measure(one) - measure(other);
      if (difference !== 0) return difference * sign;
    }
    return 0;
  });
};
