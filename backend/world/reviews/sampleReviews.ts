/*
 * Makes up the reviews of a product from its ratings and the lists of remarks. Nothing is stored
 * except a cache of matching vehicles: each review is put together anew from choices whose keys
 * combine the sku with the review's turn, its position in the list of ratings. The rating gives
 * the mood, the mood selects the lists for title and text, and the turn also sets the age, from
 * which the date and the limits for the votes follow. Because the age grows with the turn, the
 * result is in order without sorting. Changing a key or the order of the ratings changes the
 * reviews.
 */
import { findProduct } from '../catalogue/products';
import { sampleRatings } from '../catalogue/ratings';
import { seededRandom, seededNumber, seededChoice } from '../seededRandom';
import { DAY_MS } from '../days';
import type { Product, Review, Vehicle } from '../types';
import { needsOf } from '../vehicles/needs';
import { vehicles } from '../vehicles/vehicles';
import {
  generalRemarks,
  nicknames,
  partRemarks,
  partTitles,
  shelfRemarks,
  titles,
  type Mood,
} from './remarks';

/**
 * Ratings of 4 and 5 are good, 3 is mixed, and 1 and 2 are bad.
 */
const moodOf = (rating: number): Mood => (rating > 3 ? 'good' : rating === 3 ? 'mixed' : 'bad');

/**
 * Picks the items of a list in turn, starting at a different item for each part, so that neighbouring reviews differ.
 */
const pickOne = <Item>(items: readonly Item[], sku: string, turn: number) =>
  items[(seededNumber(`${sku} ${items.length}`, 0, 1000) + turn) % items.length]!;

/**
 * Decides by the start of the shelf's path whether the remarks about fitting and installing may be
 * used. A shelf that moves to another path changes its reviews.
 */
const isBuiltIn = ({ shelf }: Product) => /^\/(auto-parts|performance)/.test(shelf.path);

/**
 * A good review of a built-in part picks from 13 + 7 = 20 titles, and one of any other product
 * from 13.
 */
const writeTitle = (product: Product, mood: Mood, turn: number) =>
  pickOne([...titles[mood], ...(isBuiltIn(product) ? partTitles[mood] : [])], product.sku, turn);

const writeText = (product: Product, mood: Mood, turn: number) => {
  const { sku, shelf } = product;
  // Remarks of the product's own shelf come first, then those of the shelf above it. A name
  // without an entry, or an entry without this mood, adds nothing. The shelf must have a parent,
  // because its name is read without a check.
  const special = [shelf, shelf.parent!].flatMap(({ name }) => shelfRemarks[name]?.[mood] ?? []);
  const general = [...generalRemarks[mood], ...(isBuiltIn(product) ? partRemarks[mood] : [])];
  // With few special remarks, only some of the reviews contain one.
  const specialRemark =
    seededRandom(`${sku} tells ${turn}`) < special.length / 5 ? [pickOne(special, sku, turn)] : [];
  // One draw decides the length, so the cases below exclude each other: under 0.3 a special remark
  // stands alone if there is one, from 0.95 a good review becomes very long, and the rest get a
  // general remark, with the special one in front if it was drawn.
  const length = seededRandom(`${sku} length ${turn}`);
  if (length < 0.3 && specialRemark.length > 0) return specialRemark[0]!;
  const remarks = [...specialRemark, pickOne(general, sku, turn)];
  if (length < 0.95 || mood !== 'good') return remarks.join(' ');
  // A few reviews are very long.
  const moreRemarks = [2, 5, 3].map((step) => pickOne(general, sku, turn + step));
  // The long form adds all special remarks, including the one already chosen, and the extra picks
  // can meet in a short list. The Set drops such repeats and keeps the first place of each remark.
  return [...new Set([...remarks, ...special, ...moreRemarks])].join(' ');
};

/**
 * Going through all vehicles is slow and would be repeated for each review, so the matches are
 * kept by need and value. The arrays are shared between products and must not be changed. Entries
 * are never renewed, which relies on the vehicles staying the same while the program runs.
 */
const buyers = new Map<string, Vehicle[]>();

/** The vehicles of possible buyers: those that the part fits. */
const findBuyers = ({ fits }: Product) => {
  // All products that fit any vehicle share the empty key, and with it one list.
  const key = fits ? `${fits.need} ${fits.value}` : '';
  const vehiclesThatFit =
    buyers.get(key) ??
    vehicles.filter(
      (vehicle) =>
        vehicle.engine &&
        vehicle.generation.model.popular &&
        (!fits || needsOf(vehicle)[fits.need]?.includes(fits.value)),
    );
  buyers.set(key, vehiclesThatFit);
  return vehiclesThatFit;
};

const describeVehicle = (product: Product, turn: number) => {
  const candidates = findBuyers(product);
  // The empty list has to be caught before seededChoice is asked to pick from it. Whether a
  // vehicle is named and which one it is use different keys, so that the first draw doesn't narrow
  // the second.
  if (candidates.length === 0 || seededRandom(`${product.sku} car ${turn}`) < 0.4) return undefined;
  const { year, make, model } = seededChoice(`${product.sku} drives ${turn}`, candidates);
  return `${year} ${make} ${model}`;
};

/**
 * There are three answers: true, false and undefined for a reviewer who doesn't say. A rating of 3
 * never gives an answer.
 */
const isRecommended = (rating: number, random: number) =>
  random < 0.25 || rating === 3 ? undefined : rating > 3;

/** The ids of a review's photos. Most reviews have none. */
const choosePhotos = (reviewId: string) =>
  Array.from(
    { length: seededRandom(`${reviewId} photos`) < 0.1 ? seededNumber(reviewId, 1, 4) : 0 },
    (_, index) => [reviewId, index].join('-'),
  );

/** The sample reviews of a part, the newest first. */
export const sampleReviews = (sku: string): Review[] => {
  const product = findProduct(sku);
  // An unknown sku gives no reviews rather than an error.
  if (!product) return [];
  const ratings = sampleRatings(sku);
  // Counted in whole days since 1970 in UTC, not in milliseconds. Rounding down keeps the dates
  // the same throughout a day; on the next day they all move on by one.
  const midnight = Math.floor(Date.now() / DAY_MS);
  // The time that the reviews are spread over. With an age of 2 it is 20 + 730 = 750 days, and the
  // 20 leave some room for a product with an age of 0.
  const days = 20 + product.age * 365;
  return ratings.map((rating, turn) => {
    const key = `${sku} ${turn}`;
    // Divides the time into as many equal slots as there are ratings, and the random part only
    // moves a review within its own slot. This is what keeps the newest first.
    const share = (turn + seededRandom(`${key} day`)) / ratings.length;
    // The exponent crowds the reviews towards today. With 750 days, a share of 0.25 becomes 0.125,
    // or about 94 days ago instead of 188.
    const daysAgo = share ** 1.5 * days;
    // A single draw for both badges, so a review can't have the two at once: below 0.5 it is the
    // first, from there to 0.58 the second, and above that none.
    const random = seededRandom(`${key} badge`);
    const mood = moodOf(rating);
    // Four digits keep the ids equally long and different for up to 10,000 reviews of a sku. The
    // id is also the key for the photos, so a new format would change which reviews have some.
    const id = `${sku}${String(turn).padStart(4, '0')}`;
    // The votes are limited by age, so that a new review doesn't already have many. After 100 days
    // the upper limits are 5 helpful and 1 unhelpful; they stop growing at 40 after 800 days and
    // at 6 after 540.
    return {
      id,
      sku,
      rating,
      title: writeTitle(product, mood, turn),
      text: writeText(product, mood, turn),
      nickname: pickOne(nicknames, sku, turn * 5),
      date: new Date((midnight - daysAgo) * DAY_MS),
      isRecommended: isRecommended(rating, seededRandom(`${key} recommends`)),
      vehicle: describeVehicle(product, turn),
      photos: choosePhotos(id),
      badge: random < 0.5 ? 'verifiedPurchaser' : random < 0.58 ? 'incentivizedReview' : undefined,
      helpful: seededNumber(`${key} yes`, 0, Math.min(40, Math.floor(daysAgo / 20))),
      unhelpful: seededNumber(`${key} no`, 0, Math.min(6, Math.floor(daysAgo / 90))),
    };
  });
};
