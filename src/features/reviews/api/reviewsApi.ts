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
  UNKNOWN_ERROR,
} from './reviewMappers';
import type {
  FeedbackReply,
  ProductsReply,
  BaseReply,
  ReviewFormReply,
  ReviewsReply,
  SubmitReply,
  UploadReply,
} from './wire';

/** Requests to the outside service for ratings and reviews. They are sent without session and cookies. */

type Query = Record<string, string | number | boolean | readonly string[] | null | undefined>;

const getAccess = () => ({ passkey: buildEnvironment.BVAPIKey, apiversion: '5.4' });

const toUrl = (path: string) => `${buildEnvironment.BVBaseUrl}${path}`;

/** The service expects a list as a repeated key. */
const serializeQuery = (query: Query) =>
  Object.entries(query)
    .flatMap(([name, value]) => [value ?? []].flat().map((item) => [name, String(item)]))
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');

const read = <Reply>(path: string, query: Query): Promise<Reply> =>
  getExternalUrl<Reply>(toUrl(path), { ...getAccess(), ...query }, serializeQuery);

const throwOnErrors = <Reply extends BaseReply>(reply: Reply): Reply => {
  if (reply.HasErrors) throw new Error('The reviews service has refused the request.');
  return reply;
};

/** Pages also work without reviews, so a failure resolves to null. */
async function readOrNull<Reply extends BaseReply, Result>(
  path: string,
  query: Query,
  map: (reply: Reply) => Result,
): Promise<Result | null> {
  try {
    return map(throwOnErrors(await read<Reply>(path, { stats: 'reviews', ...query })));
  } catch {
    return null;
  }
}

/** The ratings of several products by SKU. Null after a failure, which is not the same as no ratings. */
export const getShelfProductRatings = (
  skus: readonly string[],
): Promise<Record<string, ProductRatingSummary> | null> =>
  withTimeout(readOrNull('data/products.json', { filter: `id:${skus.join(',')}` }, bvShelfProductMapper), {
    timeoutMs: OPTIONAL_TIMEOUT_MS,
  }).catch(() => null);

let nextBatch: { skus: string[]; answer: ReturnType<typeof getShelfProductRatings> } | undefined;

/** Like `getProductRating`, but calls at the same time share one request. */
export async function getRatingInBatch(sku: string): Promise<ProductRatingSummary | null> {
  const skus = nextBatch?.skus ?? [];
  skus.push(sku);
  nextBatch ??= {
    skus,
    answer: Promise.resolve().then(() => {
      nextBatch = undefined;
      return getShelfProductRatings(skus);
    }),
  };
  const ratings = await nextBatch.answer;
  if (!ratings) throw new Error('The ratings are not available.');
  return ratings[sku] ?? null;
}

/** Null for a product without ratings. Rejects after a failure. */
export async function getProductRating(sku: string): Promise<ProductRatingSummary | null> {
  const query = { stats: 'reviews', Filter: `id:${sku}` };
  return bvProductMapper(throwOnErrors(await read<ProductsReply>('data/products.json', query)));
}

export interface ReviewPageRequest {
  /** Such as "Rating:desc". Empty for the default order of the service. */
  sort?: string;
  /** Such as "Rating:eq:4,5". */
  filter?: readonly string[];
  offset?: number;
  limit?: number;
}

const DEFAULT_LIMIT = 10;

export const getPDPReviews = (
  sku: string,
  { sort = '', filter = [], offset, limit }: ReviewPageRequest = {},
): Promise<ReviewPage | null> =>
  readOrNull<ReviewsReply, ReviewPage>(
    'data/reviews.json',
    {
      filter: [`ProductId:${sku}`, ...filter],
      Offset: offset || 0,
      Limit: limit || DEFAULT_LIMIT,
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

/** The additional questions of the service about this product. Null when there are none. */
export const getProductReviewForm = async (sku: string): Promise<ReviewForm | null> =>
  getReviewFormMapper(await read<ReviewFormReply>('data/submitreview.json', { productId: sku }));

const FORM_TYPE = 'application/x-www-form-urlencoded';

/** The service reads all values from the query string. */
const send = <Reply>(path: string, query: Query, type = 'application/json;charset=UTF-8'): Promise<Reply> =>
  withTimeout(
    postExternalUrl<Reply>(toUrl(path), {}, false, {
      params: { ...getAccess(), ...query },
      paramsSerializer: serializeQuery,
      headers: { 'Content-Type': type, Accept: 'application/json, text/plain' },
    }),
  );

/** Whether this review is among the newest ones of the product. */
async function isPublished(sku: string, { title, description, name }: ReviewFormValues): Promise<boolean> {
  const page = await getPDPReviews(sku, { sort: 'SubmissionTime:desc' });
  const joinTexts = (...texts: string[]) => texts.map((text) => text.trim()).join('\n');
  const ownReview = joinTexts(title, description, name);
  return !!page?.reviews.some(
    (review) => joinTexts(review.title, review.reviewText, review.userNickname) === ownReview,
  );
}

/**
 * When the answer is lost, the service may still have accepted the review. It then rejects every further attempt, even
 * an automatic retry by the browser. So after a failure, the published reviews are checked.
 */
export async function submitProductReview(
  sku: string,
  values: ReviewFormValues,
): Promise<ReviewSubmitResult> {
  const accepted = { errorMessage: null, hasErrors: false, review: null, submissionId: null };
  try {
    const reply = await send<SubmitReply>('data/submitreview.json', {
      ...mapSubmitFormValuesToParams(values),
      productId: sku,
      action: 'submit',
    });
    const result = submitFormMapper(reply);
    return result.hasErrors && (await isPublished(sku, values)) ? accepted : result;
  } catch (error) {
    if (await isPublished(sku, values)) return accepted;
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
  return submitFeedbackMapper(throwOnErrors(reply));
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
      await postExternalUrl<UploadReply>(toUrl('/data/uploadphoto.json'), form, false, { headers }),
    );
  } catch (error) {
    notifyAboutError(error);
    return { error: UNKNOWN_ERROR };
  }
}
