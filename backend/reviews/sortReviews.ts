import type { Review } from '../world/types';

const measures: Record<string, (review: Review) => number> = {
  HasPhotos: ({ photos }) => Number(photos.length > 0),
  Helpfulness: ({ helpful, unhelpful }) => helpful - unhelpful,
  Rating: ({ rating }) => rating,
  SubmissionTime: ({ date }) => date.getTime(),
};

/** By "Helpfulness:desc,Rating:asc": what is the same in the first is decided by the next. */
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
