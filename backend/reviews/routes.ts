/*
 * Serves product ratings, reviews, the review form, votes and photos over HTTP, with the state of
 * the world as the shared store. Photos are uploaded before the review: the upload returns
 * addresses, and the review form sends them back to be matched with the stored photos. Failures
 * are reported inside the JSON body, in one shape for a whole request and in another for single
 * form fields. New reviews and photos draw their ids from the same counter.
 */
import { Hono, type Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { ServiceEnv } from '../server/context';
import { sendPicture } from '../server/sendPicture';
import { brandOf } from '../world/catalogue/brands';
import { findProduct } from '../world/catalogue/products';
import { seededNumber } from '../world/seededRandom';
import { drawPhoto } from '../world/pictures/pictures';
import { findReview, photoSizes, reviewsOf, toPhotoReply, toProductReply, toReviewReply } from './replies';
import { formFields, hasReviewed, sentReview, toReview } from './reviewForm';
import { sortReviews } from './sortReviews';

/** The values of a query parameter. Callers write its name in different cases. */
const readAll = (c: Context, name: string) =>
  Object.entries(c.req.queries()).flatMap(([key, values]) => (key.toLowerCase() === name ? values : []));

/** Reads "id:1,2" and "Rating:eq:4,5" into a map from "id" and "rating" to the values. */
const readFilters = (c: Context) =>
  new Map(
    readAll(c, 'filter').map((filter) => {
      // The name is the first piece and the values are the last, so the "eq" in between has no
      // effect. "Rating:eq:4,5" gives "rating" with "4" and "5". Empty values are dropped, and if
      // a name occurs twice, the later filter replaces the earlier one.
      const [name = '', ...rest] = filter.split(':');
      return [name.toLowerCase(), (rest.at(-1) ?? '').split(',').filter(Boolean)];
    }),
  );

/**
 * The name must be given in lower case, because readAll compares it with the lowered key. Values
 * such as "abc", "-1" or "2.5" fall back to the default, but 0 is accepted.
 */
const readNumber = (c: Context, name: string, defaultValue: number) => {
  const number = Number(readAll(c, name)[0] ?? defaultValue);
  return Number.isInteger(number) && number >= 0 ? number : defaultValue;
};

/** This service reports errors with status 200. */
const refuseWithStatus200 = (c: Context, message: string, code: string) =>
  c.json({ HasErrors: true, Errors: [{ Message: message, Code: code }], Results: [], TotalResults: 0 });

/**
 * Messages are keyed by field name, and FieldErrorsOrder follows the order of those keys.
 */
const refuseForm = (c: Context, messages: Record<string, string>) =>
  c.json({
    HasErrors: true,
    Errors: [],
    FormErrors: {
      FieldErrors: Object.fromEntries(
        Object.entries(messages).map(([name, message]) => [name, { Field: name, Message: message }]),
      ),
      FieldErrorsOrder: Object.keys(messages),
    },
    Review: null,
    SubmissionId: null,
  });

/**
 * Spread first into the successful replies, which then add their own fields.
 */
const accepted = { HasErrors: false, Errors: [], FormErrors: {} };

/**
 * Both the key and the API version must match, and a wrong version gets the same message as a
 * wrong key.
 */
const requireKey = createMiddleware<ServiceEnv>(async (c, next) => {
  const isKnown = c.req.query('passkey') === 'local-reviews-key' && c.req.query('apiversion') === '5.4';
  return isKnown
    ? next()
    : refuseWithStatus200(c, 'The passKey provided is invalid.', 'ERROR_PARAM_INVALID_API_KEY');
});

const MAX_PHOTO_BYTES = 5 * 1024 * 1024;

/** Checks the first bytes, as the name and the type of a file can be wrong. */
const isPicture = ([first, second]: Uint8Array) =>
  (first === 0xff && second === 0xd8) || (first === 0x89 && second === 0x50);

/**
 * Hono runs handlers in the order in which they are added, so the key check has to stay above the
 * data routes. The addresses of photos lie outside /data and carry no key, so pictures load
 * without one.
 */
export const reviewRoutes = new Hono<ServiceEnv>()
  .use('/data/*', requireKey)

  .get('/data/products.json', (c) => {
    // Unknown SKUs are dropped here, because toProductReply needs an existing product.
    const skus = (readFilters(c).get('id') ?? []).filter(findProduct);
    const results = skus.map((sku) => toProductReply(c.var.state.world, sku));
    return c.json({ ...accepted, TotalResults: results.length, Results: results });
  })

  .get('/data/reviews.json', (c) => {
    const { world } = c.var.state;
    const filters = readFilters(c);
    const ratings = filters.get('rating');
    // A filter by id wins over one by product. Ids without a review are skipped instead of failing
    // the request.
    const found = filters.has('id')
      ? filters.get('id')!.flatMap((id) => findReview(world, id) ?? [])
      : (filters.get('productid') ?? []).flatMap((sku) => reviewsOf(world, sku));
    // Filter values are text, so the rating is compared as text. Without a rating filter every
    // review passes.
    const matching = found.filter(({ rating }) => !ratings || ratings.includes(String(rating)));
    // The offset counts reviews, not pages: offset 20 with limit 10 sends the 21st to the 30th.
    const offset = readNumber(c, 'offset', 0);
    const limit = Math.min(readNumber(c, 'limit', 10), 100);
    // Sorting must come before slicing, or just the current page would be in order. TotalResults
    // below counts the matches before slicing, so the app can tell whether more follow.
    const results = sortReviews(matching, readAll(c, 'sort')[0]).slice(offset, offset + limit);
    return c.json({
      ...accepted,
      Limit: limit,
      Offset: offset,
      TotalResults: matching.length,
      Results: results.map((review) => toReviewReply(review, c.var.origins)),
    });
  })

  .get('/data/submitreview.json', (c) => {
    const product = findProduct(c.req.query('productId') ?? '');
    return product
      ? c.json({ ...accepted, Data: { Fields: formFields(product) } })
      : refuseWithStatus200(c, 'There is no such product.', 'ERROR_PARAM_INVALID_SUBJECT_ID');
  })

  .post('/data/submitreview.json', (c) => {
    const { world } = c.var.state;
    const query = c.req.query();
    const product = findProduct(query.productId ?? '');
    if (!product)
      return refuseWithStatus200(c, 'There is no such product.', 'ERROR_PARAM_INVALID_SUBJECT_ID');
    // The form is read from the query string, although this is a POST request.
    const { data: form, error } = sentReview.safeParse(query);
    if (!form)
      return refuseForm(
        c,
        Object.fromEntries(error.issues.map(({ path, message }) => [String(path[0]), message]).toReversed()),
      );
    // Comes after the schema check, since it needs a valid address.
    if (hasReviewed(world, product.sku, form.useremail))
      return refuseForm(c, { useremail: 'You have already reviewed this product.' });
    // A photo address ends in its id and size, so the id is the second piece from the end:
    // ".../photos/p12/normal" gives "p12".
    const photos = Object.entries(query).flatMap(([name, url]) =>
      name.startsWith('PhotoUrl_') ? [url.split('/').at(-2) ?? ''] : [],
    );
    // The ids must belong to uploaded photos. A review without photos passes, as `every` is true
    // for an empty list.
    if (!photos.every((id) => world.reviewExtras.photos.has(id)))
      return refuseForm(c, { photourl: 'One of your photos got lost. Please add it again.' });

    // An id is taken from the counter after the last check, so refused forms don't use one up.
    const review = toReview(form, String(world.nextId++), product.sku, photos);
    // Appending matters: reviewsOf reverses the stored reviews to put the newest first.
    world.reviews.push(review);
    return c.json({
      ...accepted,
      SubmissionId: `r${review.id}`,
      Review: toReviewReply(review, c.var.origins),
    });
  })

  .post('/data/submitfeedback.json', (c) => {
    const { ContentId: id = '', FeedbackType: type, vote = '' } = c.req.query();
    const { world } = c.var.state;
    const review = findReview(world, id);
    // Helpfulness needs a direction, while a report of inappropriate content doesn't.
    const isVote = type === 'helpfulness' && ['positive', 'negative'].includes(vote);
    if (!review || !(isVote || type === 'inappropriate'))
      return refuseWithStatus200(c, 'This vote can’t be counted.', 'ERROR_PARAM_INVALID_PARAMETERS');
    const AuthorId = 'app-customer';
    if (!isVote) return c.json({ ...accepted, Feedback: { Inappropriate: { AuthorId, ReasonText: '' } } });
    const { votes } = world.reviewExtras;
    // The first vote on a review starts from zero. These are the votes added on top of the
    // review's own counts, which reviewsOf sums up.
    const { helpful, unhelpful } = votes.get(id) ?? { helpful: 0, unhelpful: 0 };
    votes.set(id, {
      helpful: helpful + Number(vote === 'positive'),
      unhelpful: unhelpful + Number(vote === 'negative'),
    });
    return c.json({ ...accepted, Feedback: { Helpfulness: { AuthorId, Vote: vote.toUpperCase() } } });
  })

  // The app appends this path to an address that already ends in "/".
  .post('//data/uploadphoto.json', async (c) => {
    // The key is a field of the uploaded form here, whereas requireKey looks for it in the query.
    const { photo, passkey } = await c.req.parseBody();
    if (passkey !== 'local-reviews-key')
      return refuseWithStatus200(c, 'The passKey provided is invalid.', 'ERROR_PARAM_INVALID_API_KEY');
    // A missing field and a plain text field both end here.
    if (!(photo instanceof File)) return refuseForm(c, { photo: 'There is no photo.' });
    const bytes = new Uint8Array(await photo.arrayBuffer());
    // An empty file is refused too, because its first bytes are undefined.
    if (!isPicture(bytes)) return refuseForm(c, { photo: 'Photos can be JPEG or PNG files.' });
    if (bytes.length > MAX_PHOTO_BYTES) return refuseForm(c, { photo: 'A photo can have up to 5 MB.' });
    const { world } = c.var.state;
    // The "p" keeps these ids apart from those of sample photos, which begin with digits.
    const id = `p${world.nextId++}`;
    // One byte is enough to tell the types apart, since isPicture has let through just these two.
    world.reviewExtras.photos.set(id, { type: bytes[0] === 0xff ? 'image/jpeg' : 'image/png', bytes });
    return c.json({ ...accepted, Photo: toPhotoReply(id, c.var.origins) });
  })

  .get(`/photos/:id/:size{${photoSizes.join('|')}}`, (c) => {
    const id = c.req.param('id');
    const sentPhoto = c.var.state.world.reviewExtras.photos.get(id);
    if (sentPhoto) return c.body(sentPhoto.bytes, 200, { 'Content-Type': sentPhoto.type });
    // The id of a sample photo is the SKU, four digits, a hyphen and one digit: "123456780003-2"
    // gives the SKU "12345678" and the number "2".
    const [, sku = '', number] = /^(\d+)\d{4}-(\d)$/.exec(id) ?? [];
    const product = findProduct(sku);
    // The digit after the hyphen shifts the number, and without a product nothing is drawn and
    // sendPicture gets no picture.
    const photoNumber = seededNumber(id, 0, 11) + Number(number);
    return sendPicture(
      c,
      product && drawPhoto(product.shelf.partType.picture, brandOf(product.brand), photoNumber),
    );
  });
