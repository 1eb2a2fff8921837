import { chance, chanceNumber } from '../chance';
import type { World } from '../types';

const made = new Map<string, number[]>();

/** The stars of the reviews that a part came into the sample data with, the newest first. */
export const sampleRatings = (sku: string) => {
  const known = made.get(sku);
  if (known) return known;
  const count = chance(`${sku} reviewed`) < 0.2 ? 0 : chanceNumber(`${sku} reviews`, 1, 26);
  const quality = chance(`${sku} quality`);
  const stars = Array.from(
    { length: count },
    (_, index) => 5 - Math.floor(chance(`${sku} review ${index}`) ** (1.5 + 3 * quality) * 5),
  );
  made.set(sku, stars);
  return stars;
};

/** All reviews of a part in numbers. */
export const ratingOf = ({ reviews }: Pick<World, 'reviews'>, sku: string) => {
  const stars = [
    ...reviews.filter((review) => review.sku === sku).map(({ rating }) => rating),
    ...sampleRatings(sku),
  ];
  return {
    count: stars.length,
    average: stars.length ? stars.reduce((sum, one) => sum + one, 0) / stars.length : 0,
    distribution: [1, 2, 3, 4, 5].map((value) => ({
      value,
      count: stars.filter((one) => one === value).length,
    })),
  };
};
