import { seededRandom, seededNumber } from '../seededRandom';
import type { World } from '../types';

/** Most parts have some reviews, some have hundreds, and a quarter has none or one. */
const reviewCount = (sku: string) => {
  const random = seededRandom(`${sku} reviewed`);
  if (random < 0.15) return 0;
  if (random < 0.25) return 1;
  return random < 0.85 ? seededNumber(`${sku} reviews`, 2, 40) : seededNumber(`${sku} reviews`, 110, 640);
};

/** The ratings of a part's sample reviews, the newest first. */
export const sampleRatings = (sku: string) => {
  const quality = seededRandom(`${sku} quality`);
  return Array.from(
    { length: reviewCount(sku) },
    (_, index) => 5 - Math.floor(seededRandom(`${sku} review ${index}`) ** (1.5 + 3 * quality) * 5),
  );
};

const stars = [1, 2, 3, 4, 5];
const count = (ratings: number[]) => stars.map((value) => ratings.filter((one) => one === value).length);

// Cached, because sorting a shelf needs the ratings of all its parts many times.
const countsBySku = new Map<string, number[]>();
const countSamples = (sku: string) => {
  const counts = countsBySku.get(sku) ?? count(sampleRatings(sku));
  countsBySku.set(sku, counts);
  return counts;
};

/** The number of reviews, the average rating, and the count of each rating. */
export const ratingOf = ({ reviews }: Pick<World, 'reviews'>, sku: string) => {
  const sentCounts = count(reviews.filter((review) => review.sku === sku).map(({ rating }) => rating));
  const distribution = countSamples(sku).map((samples, index) => ({
    value: stars[index]!,
    count: samples + sentCounts[index]!,
  }));
  const total = distribution.reduce((sum, one) => sum + one.count, 0);
  const sum = distribution.reduce((all, one) => all + one.value * one.count, 0);
  return { count: total, average: total ? sum / total : 0, distribution };
};
