/*
 * Runs the reviews API against a local back end with sample ratings, so most tests cover the
 * request, its serialisation and the mapper together. The expected numbers come from the sample
 * data or from a second way to read the same data, not from fixed totals. Tests inspect the
 * recorded requests to check what was sent, and queue replies to provoke failures. They share one
 * server, whose state is reset before each test because some of them add reviews and votes.
 */
import { startTestShop } from '@/core/http/testShop';
import { allProducts } from '../../../../backend/world/catalogue/products';
import { sampleRatings } from '../../../../backend/world/catalogue/ratings';
import type { ReviewFormValues } from '../state/reviewRecords';
import { bvProductMapper, bvShelfProductMapper, getReviewFormMapper } from './reviewMappers';
import {
  getPDPReviews,
  getProductRating,
  getProductReviewForm,
  getRatingInBatch,
  getShelfProductRatings,
  getSinglePDPReview,
  submitFeedback,
  submitProductReview,
  uploadImage,
} from './reviewsApi';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());
beforeEach(() => shop.reset('guest'));

/**
 * The first product with the wanted number of sample ratings. If none matches, reading its SKU
 * throws while the file loads, before a test runs.
 */
const findSku = (isWanted: (count: number) => boolean) =>
  allProducts().find(({ sku, fits }) => fits && isWanted(sampleRatings(sku).length))!.sku;
const unrated = findSku((count) => count === 0);
const loved = findSku((count) => count > 100);

/**
 * The size is the length of the four bytes in the data URI.
 */
const aPhoto = {
  name: 'bench.jpg',
  uri: `data:image/jpeg;base64,${Buffer.from([0xff, 0xd8, 0xff, 0xe0]).toString('base64')}`,
  type: 'image/jpeg',
  size: 4,
};

test('rounds a rating to one decimal, and returns 0 or null without one', () => {
  const product = (Id: string, AverageOverallRating?: number) => ({
    Id,
    ReviewStatistics: { AverageOverallRating },
  });
  // 0.04 becomes 0.4, which rounds to 0, so a tiny average looks the same as a missing one.
  expect(
    [4.25, 4, 0.04, undefined].map(
      (average) => bvProductMapper({ Results: [product('1', average)] })?.overallRating,
    ),
  ).toEqual([4.3, 4, 0, 0]);
  expect(bvProductMapper({ Results: [product('1'), product('2')] })).toBeNull();
  expect(bvShelfProductMapper({ Results: [] })).toEqual({});
  // A product that is listed without statistics has zeros. It is not missing, unlike one that is
  // absent from the results.
  expect(bvShelfProductMapper({ Results: [{ Id: '1' }] })).toEqual({
    1: { overallRating: 0, totalReviewCount: 0, ratingDistribution: [] },
  });
  expect(getReviewFormMapper({ Data: {} })).toBeNull();
});

test('ratings that are requested at the same time share one request', async () => {
  const skus = [loved, unrated, '404'];
  const before = shop.requests().length;
  // The three calls run in the same tick, before the microtask that sends the batch, so all SKUs
  // are in its list by then.
  const [liked, plain, unknown] = await Promise.all(skus.map(getRatingInBatch));
  expect(shop.requests().length - before).toBe(1);
  expect(liked).toEqual(await getProductRating(loved));
  // A known product without reviews has a count of 0, while an unknown SKU gives null.
  expect([plain?.totalReviewCount, unknown]).toEqual([0, null]);

  // In a batch, a failure has to reject. Null would read as a product without ratings.
  shop.backEnd.reply({ path: '/data/products.json', status: 503, times: 1 });
  await expect(getRatingInBatch(loved)).rejects.toThrow('ratings');
});

test('shelf, product page and list of reviews have the same numbers', async () => {
  const ratings = await getShelfProductRatings([unrated, loved, '404']);
  expect(Object.keys(ratings!)).toEqual(expect.arrayContaining([unrated, loved]));
  expect(ratings).not.toHaveProperty('404');
  expect(ratings![unrated]).toEqual({ overallRating: 0, totalReviewCount: 0, ratingDistribution: [] });

  const rating = (await getProductRating(loved))!;
  expect(rating).toEqual(ratings![loved]);
  // The distribution may lack a value that nobody chose, which counts as 0.
  const countOf = (value: number) =>
    rating.ratingDistribution.find(({ ratingValue }) => ratingValue === value)?.count ?? 0;
  const page = await getPDPReviews(loved, {
    filter: ['Rating:eq:5,4'],
    sort: 'Rating:asc',
    offset: 8,
    limit: 8,
  });
  expect(page).toMatchObject({ totalResults: countOf(4) + countOf(5), offset: 8, limit: 8 });
  // Ascending order puts all fours before the fives, and the page starts at position 8. With 10
  // fours, indexes 0 and 1 are positions 8 and 9 and expect a 4, and the other six expect a 5.
  expect(page!.reviews.map((review) => review.rating)).toEqual(
    Array.from({ length: 8 }, (_, index) => (index + 8 < countOf(4) ? 4 : 5)),
  );
  // The product filter comes first and the caller's filters follow as repeated keys. Numbers
  // arrive as strings.
  expect(shop.requests().at(-1)).toMatchObject({
    service: 'reviews',
    query: { filter: [`ProductId:${loved}`, 'Rating:eq:5,4'], Offset: '8', Limit: '8' },
  });
  expect((await getPDPReviews(loved))!.totalResults).toBe(rating.totalReviewCount);
  // An empty sort becomes null, which the serialiser leaves out, so the service uses its default
  // order.
  expect(shop.requests().at(-1)!.query).not.toHaveProperty('sort');
});

test('an invalid review is rejected with a reason, and a corrected one counts at once', async () => {
  const form = (await getProductReviewForm(unrated))!;
  expect(form.additionalFields.map(({ type }) => type)).toEqual(['TextInput']);
  expect(form.contextDataValueFields).toMatchObject([{ type: 'SelectInput' }]);

  const upload = await uploadImage(aPhoto);
  // The upload result is either a photo or an error, and the check narrows the type. After an
  // error the URL would be empty and the later comparison would fail.
  const photos = ['thumbnailUrl' in upload ? upload.thumbnailUrl : ''];
  // The ampersand, percent sign, comma and plus would be misread in a query string without
  // encoding. The description has 9 characters, fewer than the 20 that the service asks for.
  const values: ReviewFormValues = {
    rating: 4,
    title: 'Fits & works, 100%',
    description: 'Too short',
    photos,
    isRecommended: null,
    name: 'Dana',
    email: 'dana+parts@example.com',
    agreedConditions: true,
    [form.additionalFields[0]!.id]: '2019 Honda Civic',
  };
  const rejected = await submitProductReview(unrated, values);
  expect(rejected).toMatchObject({ hasErrors: true, errorMessage: expect.stringContaining('20 characters') });
  expect(shop.requests().at(-1)!.query).not.toHaveProperty('isRecommended');

  // Long enough to be accepted, and its line break has to survive the query string.
  const description = 'Went in on a Saturday,\nno tools needed.';
  expect(await submitProductReview(unrated, { ...values, description })).toMatchObject({ hasErrors: false });
  const { reviews } = (await getPDPReviews(unrated))!;
  // The match also fixes the length of the list: one review, so the rejected attempt has left
  // nothing behind. This needs a product that starts without reviews.
  expect(reviews).toMatchObject([
    {
      title: values.title,
      reviewText: description,
      userNickname: 'Dana',
      isRecommended: null,
      additionalFields: { vehicle: { value: '2019 Honda Civic' } },
      photos: [{ sizes: { thumbnail: { url: photos[0] } } }],
    },
  ]);
  expect((await fetch(photos[0]!)).headers.get('content-type')).toBe('image/jpeg');
  // With a single review, the average is its own rating.
  expect(await getProductRating(unrated)).toMatchObject({ overallRating: 4, totalReviewCount: 1 });
});

test('a vote counts for its review, and a rejected vote throws', async () => {
  const [review] = (await getPDPReviews(loved))!.reviews;
  await submitFeedback(review!.id, 'positive');
  await submitFeedback(review!.id, 'inappropriate');
  // A report has no direction, so the vote is an empty string. It is still sent, because the
  // serialiser drops only null and undefined.
  expect(shop.requests().at(-1)!.query).toMatchObject({ FeedbackType: 'inappropriate', vote: '' });
  // Only the positive count goes up by one. The report must not count as a negative vote.
  expect((await getSinglePDPReview(review!.id))!.reviews).toMatchObject([
    {
      id: review!.id,
      totalPositiveFeedbackCount: review!.totalPositiveFeedbackCount + 1,
      totalNegativeFeedbackCount: review!.totalNegativeFeedbackCount,
    },
  ]);
  // The service answers an unknown review with an error flag, which is turned into an exception.
  await expect(submitFeedback('nobody', 'positive')).rejects.toThrow('refused');
});

test('a failed read resolves to null, and a rejected photo to the reason', async () => {
  // Only the data differs from the valid photo. The name and type still say JPEG.
  const text = { ...aPhoto, uri: 'data:text/plain,hello' };
  expect(await uploadImage(text)).toEqual({ error: 'Photos can be JPEG or PNG files.' });
  // The upload path begins with a slash of its own, unlike the other requests, hence the double
  // slash. The reply gives no message, so the general text is expected.
  shop.backEnd.reply({ path: '//data/uploadphoto.json', body: { HasErrors: true } });
  expect(await uploadImage(aPhoto)).toEqual({ error: 'Something went wrong' });
  shop.backEnd.reply({ path: '/data/', status: 503 });
  expect(await getShelfProductRatings([loved])).toBeNull();
  expect(await getPDPReviews(loved)).toBeNull();
});

test('another size takes the place of a missing one', async () => {
  const normal = { Id: 'normal', Url: 'http://photos.example/1' };
  // Only the normal size is present, so the other two must repeat its id and URL.
  const body = { Results: [{ Id: '1', Photos: [{ Id: 'a', Sizes: { normal } }] }] };
  shop.backEnd.reply({ path: '/data/reviews.json', body });
  const photo = { id: normal.Id, url: normal.Url };
  expect((await getPDPReviews(loved))?.reviews[0]?.photos).toEqual([
    { sizes: { normal: photo, thumbnail: photo, large: photo } },
  ]);
});
