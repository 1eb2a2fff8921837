import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getExternalUrl, postExternalUrl } from '@/core/http/requests';
import { withTimeout, OPTIONAL_TIMEOUT_MS } from '@/core/withTimeout';
import { buildEnvironment } from '@/platform/environment';
import { toFormFile } from '@/platform/form-file';
import type { FilePart } from '@/platform/form-file/types';
import type {
  ProductRatingSummary,
  ReviewFeedback,
  ReviewForm,
  ReviewFormValues,
  ReviewPage,
  ReviewSubmitResult,
  ReviewVote,
  UploadedPhoto,
} from '../state/reviewRecords';
import {
  bvPDPReviewsMapper,
  bvProductMapper,
  bvShelfProductMapper,
  getReviewFormMapper,
  mapSubmitFormValuesToParams,
  mapUploadPhotoResponse,
  submitFeedbackMapper,
  submitFormMapper,
  UNEXPLAINED_ERROR,
} from './reviewMappers';
import type {
  FeedbackReply,
  ProductsReply,
  Refusable,
  ReviewFormReply,
  ReviewsReply,
  SubmitReply,
  UploadReply,
} from './wire';

/**
 * All that the app asks of the outside company that keeps the ratings and reviews. It gets neither session nor cookies.
 */

type Query = Record<string, string | number | boolean | readonly string[] | null | undefined>;

const getAccess = () => ({ passkey: buildEnvironment.BVAPIKey, apiversion: '5.4' });

const toAddress = (path: string) => `${buildEnvironment.BVBaseUrl}${path}`;

/** The service wants a list as a key that repeats. */
const writeQuery = (query: Query) =>
  Object.entries(query)
    .flatMap(([name, value]) => [value ?? []].flat().map((one) => [name, String(one)]))
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');

const read = <Reply>(path: string, query: Query): Promise<Reply> =>
  getExternalUrl<Reply>(toAddress(path), { ...getAccess(), ...query }, writeQuery);

const refuseErrors = <Reply extends Refusable>(reply: Reply): Reply => {
  if (reply.HasErrors) throw new Error('The reviews service has refused the request.');
  return reply;
};

/** Reviews are an extra: where they can't be had, a page does without. */
async function readOrNull<Reply extends Refusable, Result>(
  path: string,
  query: Query,
  map: (reply: Reply) => Result,
): Promise<Result | null> {
  try {
    return map(refuseErrors(await read<Reply>(path, { stats: 'reviews', ...query })));
  } catch {
    return null;
  }
}

/** The ratings of a page of products by SKU; null when they can't be had, which is not the same as none. */
export const getShelfProductRatings = (
  skus: readonly string[],
): Promise<Record<string, ProductRatingSummary> | null> =>
  withTimeout(readOrNull('data/products.json', { filter: `id:${skus.join(',')}` }, bvShelfProductMapper), {
    timeoutMs: OPTIONAL_TIMEOUT_MS,
  }).catch(() => null);

let nextQuestion: { skus: string[]; answer: ReturnType<typeof getShelfProductRatings> } | undefined;

/** As below, for parts that are drawn together: one request asks for all of them. */
export async function getRatingAmongOthers(sku: string): Promise<ProductRatingSummary | null> {
  const skus = nextQuestion?.skus ?? [];
  skus.push(sku);
  nextQuestion ??= {
    skus,
    answer: Promise.resolve().then(() => {
      nextQuestion = undefined;
      return getShelfProductRatings(skus);
    }),
  };
  const ratings = await nextQuestion.answer;
  if (!ratings) throw new Error('The ratings can’t be had.');
  return ratings[sku] ?? null;
}

/** Null for a part that nobody has rated. Rejects when that can't be found out. */
export async function getProductRating(sku: string): Promise<ProductRatingSummary | null> {
  const query = { stats: 'reviews', Filter: `id:${sku}` };
  return bvProductMapper(refuseErrors(await read<ProductsReply>('data/products.json', query)));
}

export interface ReviewPageRequest {
  /** Such as "Rating:desc"; empty for the service's own order. */
  sort?: string;
  /** Such as "Rating:eq:4,5". */
  filter?: readonly string[];
  offset?: number;
  limit?: number;
}

const USUAL_LIMIT = 10;

export const getPDPReviews = (
  sku: string,
  { sort = '', filter = [], offset, limit }: ReviewPageRequest = {},
): Promise<ReviewPage | null> =>
  readOrNull<ReviewsReply, ReviewPage>(
    'data/reviews.json',
    {
      filter: [`ProductId:${sku}`, ...filter],
      Offset: offset || 0,
      Limit: limit || USUAL_LIMIT,
      sort: sort || null,
    },
    bvPDPReviewsMapper,
  );

export const getSinglePDPReview = (reviewId: string): Promise<ReviewPage | null> =>
  readOrNull<ReviewsReply, ReviewPage>(
    'data/reviews.json?',
    { Filter: `id:${reviewId}` },
    bvPDPReviewsMapper,
  );

/** What the service asks in a review of this product besides; null when it asks nothing. */
export const getProductReviewForm = async (sku: string): Promise<ReviewForm | null> =>
  getReviewFormMapper(await read<ReviewFormReply>('data/submitreview.json', { productId: sku }));

const FORM_TYPE = 'application/x-www-form-urlencoded';

/** The service takes everything from the query. */
const send = <Reply>(path: string, query: Query, type = 'application/json;charset=UTF-8'): Promise<Reply> =>
  withTimeout(
    postExternalUrl<Reply>(toAddress(path), {}, false, {
      params: { ...getAccess(), ...query },
      paramsSerializer: writeQuery,
      headers: { 'Content-Type': type, Accept: 'application/json, text/plain' },
    }),
  );

/** Whether this very review stands among the newest of the product. */
async function isPublished(sku: string, { title, description, name }: ReviewFormValues): Promise<boolean> {
  const page = await getPDPReviews(sku, { sort: 'SubmissionTime:desc' });
  const describe = (...texts: string[]) => texts.map((text) => text.trim()).join('\n');
  const own = describe(title, description, name);
  return !!page?.reviews.some((one) => describe(one.title, one.reviewText, one.userNickname) === own);
}

/**
 * Where the answer is lost, the review may have been taken all the same. Any other try is then refused, also one that the
 * browser makes by itself.
 */
export async function submitProductReview(
  sku: string,
  values: ReviewFormValues,
): Promise<ReviewSubmitResult> {
  const taken = { errorMessage: null, hasErrors: false, review: null, submissionId: null };
  try {
    const reply = await send<SubmitReply>('data/submitreview.json', {
      ...mapSubmitFormValuesToParams(values),
      productId: sku,
      action: 'submit',
    });
    const result = submitFormMapper(reply);
    return result.hasErrors && (await isPublished(sku, values)) ? taken : result;
  } catch (error) {
    if (await isPublished(sku, values)) return taken;
    throw error;
  }
}

export async function submitFeedback(reviewId: string, vote: ReviewVote): Promise<ReviewFeedback> {
  const isReport = vote === 'inappropriate';
  const reply = await send<FeedbackReply>(
    'data/submitfeedback.json',
    {
      displaycode: buildEnvironment.BVDisplayCode,
      ve: '',
      ContentType: 'review',
      ContentId: reviewId,
      FeedbackType: isReport ? 'inappropriate' : 'helpfulness',
      vote: isReport ? '' : vote,
    },
    FORM_TYPE,
  );
  return submitFeedbackMapper(refuseErrors(reply));
}

export async function uploadImage(photo: FilePart): Promise<UploadedPhoto> {
  try {
    const { passkey, apiversion } = getAccess();
    const form = new FormData();
    form.append('photo', await toFormFile(photo));
    form.append('apiversion', apiversion);
    form.append('contenttype', 'Review');
    form.append('passkey', passkey);
    const headers = { Accept: 'application/json', 'Content-Type': 'multipart/form-data' };
    return mapUploadPhotoResponse(
      await postExternalUrl<UploadReply>(toAddress('/data/uploadphoto.json'), form, false, { headers }),
    );
  } catch (error) {
    notifyAboutError(error);
    return { error: UNEXPLAINED_ERROR };
  }
}
