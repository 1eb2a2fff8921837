/*
 * Translates between the wire format of the reviews service, with its capitalised and mostly
 * optional fields, and the records of the app. The functions are pure: the API module fetches a
 * reply, checks some of them for errors and passes them through one of these mappers. Missing
 * numbers and lists become 0 or empty, while null stands for a missing result as a whole.
 * Submitting goes both ways, since the form values become query parameters here and the reply
 * becomes a result with one error text.
 */
import type {
  ProductRatingSummary,
  ReviewFeedback,
  ReviewForm,
  ReviewFormField,
  ReviewFormValues,
  ReviewPage,
  ReviewPhoto,
  ReviewSubmitResult,
  UploadedPhoto,
} from '../state/reviewRecords';
import type {
  FeedbackReply,
  FormErrors,
  FormField,
  PhotoEntry,
  ProductEntry,
  ProductsReply,
  ReviewFormReply,
  ReviewsReply,
  SubmitReply,
  UploadReply,
} from './wire';

/**
 * Also what the upload request returns when it throws, so both kinds of failure read the same.
 */
export const UNKNOWN_ERROR = 'Something went wrong';

/**
 * A missing average counts as 0. For example, 4.25 becomes 42.5, rounds to 43 and gives 4.3.
 */
const roundToTenth = (average?: number | null) => Math.round((average || 0) * 10) / 10;

const mapSummary = ({
  TotalReviewCount,
  ReviewStatistics: statistics,
}: ProductEntry): ProductRatingSummary => ({
  overallRating: roundToTenth(statistics?.AverageOverallRating),
  totalReviewCount: TotalReviewCount ?? 0,
  ratingDistribution: (statistics?.RatingDistribution ?? []).map(({ RatingValue, Count }) => ({
    ratingValue: RatingValue ?? 0,
    count: Count ?? 0,
  })),
});

/** By SKU. Products that the service doesn't know are missing. */
export const bvShelfProductMapper = ({
  Results: results,
}: ProductsReply): Record<string, ProductRatingSummary> | null =>
  results ? Object.fromEntries(results.map((entry) => [entry.Id, mapSummary(entry)])) : null;

/**
 * Anything but exactly one result gives null, so a reply with two products is never attributed to
 * one of them.
 */
export const bvProductMapper = ({ Results: results = [] }: ProductsReply): ProductRatingSummary | null =>
  results.length === 1 ? mapSummary(results[0]!) : null;

/** Another size takes the place of a missing one. */
function mapPhoto({ Sizes: { normal, thumbnail, large } = {} }: PhotoEntry): ReviewPhoto[] {
  // The preferred substitute is the normal size, then the large one, then the thumbnail.
  const fallback = normal ?? large ?? thumbnail;
  // The empty list makes flatMap drop a photo without any size.
  if (!fallback) return [];
  // The default applies when the argument is undefined, so a missing size takes the id and URL of
  // the fallback.
  const toSize = ({ Id, Url } = fallback) => ({ id: Id, url: Url });
  return [{ sizes: { normal: toSize(normal), thumbnail: toSize(thumbnail), large: toSize(large) } }];
}

export const bvPDPReviewsMapper = (reply: ReviewsReply): ReviewPage => ({
  reviews: (reply.Results ?? []).map((entry) => {
    const vehicle = entry.AdditionalFields?.Vehicle;
    return {
      id: entry.Id,
      rating: entry.Rating,
      isRecommended: entry.IsRecommended ?? null,
      reviewText: entry.ReviewText,
      submissionTime: entry.SubmissionTime,
      title: entry.Title,
      userNickname: entry.UserNickname,
      additionalFields: { vehicle: { value: vehicle?.Value, id: vehicle?.Id, label: vehicle?.Label } },
      photos: (entry.Photos ?? []).flatMap(mapPhoto),
      badges: entry.Badges ?? {},
      totalPositiveFeedbackCount: entry.TotalPositiveFeedbackCount,
      totalNegativeFeedbackCount: entry.TotalNegativeFeedbackCount,
      authorId: entry.AuthorId,
    };
  }),
  limit: reply.Limit,
  offset: reply.Offset,
  totalResults: reply.TotalResults,
});

/**
 * The value starts as null, which marks the question as unanswered until the user fills it in.
 */
const mapField = ({ Type, Label, Id, Options, Required }: FormField): ReviewFormField => ({
  type: Type,
  label: Label,
  id: Id,
  options: (Options ?? []).map((option) => ({ label: option.Label, value: option.Value })),
  required: Required ?? false,
  value: null,
});

/**
 * Null means that the reply has no fields at all. An empty Fields object still gives a form, with
 * two empty lists.
 */
export function getReviewFormMapper({ Data: data }: ReviewFormReply): ReviewForm | null {
  if (!data?.Fields) return null;
  const fields = Object.entries(data.Fields);
  // Sorts by the key in the reply, not by the Id of the field. The match is case-sensitive, and
  // fields that match neither kind are left out of the form.
  const getFieldsOf = (kind: string) =>
    fields.filter(([key]) => key.includes(kind)).map(([, field]) => mapField(field));
  return {
    additionalFields: getFieldsOf('additionalfield'),
    contextDataValueFields: getFieldsOf('contextdatavalue'),
  };
}

/**
 * Form names that the service spells differently. Other names, such as rating, title and the ids
 * of additional questions, pass through unchanged.
 */
const QUERY_KEYS: Partial<Record<string, string>> = {
  agreedConditions: 'agreedtotermsandconditions',
  name: 'userNickname',
  email: 'useremail',
  description: 'reviewtext',
};

/** An unanswered question has the value null, which isn't sent. */
export const mapSubmitFormValuesToParams = ({ photos, ...values }: ReviewFormValues) => ({
  ...Object.fromEntries(Object.entries(values).map(([name, value]) => [QUERY_KEYS[name] ?? name, value])),
  ...Object.fromEntries(photos.map((url, index) => [`PhotoUrl_${index + 1}`, url])),
});

/**
 * Gives an empty object when there are no field errors, so callers can read from it without
 * checks.
 */
const getFieldErrors = (reply: FormErrors) => reply.FormErrors?.FieldErrors ?? {};

/**
 * One message per line. Without messages the joined text is empty and becomes null.
 */
export const getReviewErrors = (reply: FormErrors): string | null =>
  Object.values(getFieldErrors(reply))
    .map((error) => error?.Message)
    .join('\n') || null;

/**
 * A rejected review is returned with its messages, so that the form can show them. Only an
 * unconfirmed one throws, which makes submitProductReview look for it among the published reviews.
 */
export function submitFormMapper(reply: SubmitReply): ReviewSubmitResult {
  const { HasErrors: hasErrors = false, Review: review } = reply;
  // Without a review in the reply, the service has not accepted it.
  if (!hasErrors && !review) throw new Error('The reviews service has not confirmed the review.');
  return {
    errorMessage: getReviewErrors(reply),
    hasErrors,
    review: review
      ? {
          rating: review.Rating,
          submissionTime: review.SubmissionTime,
          title: review.Title,
          description: review.ReviewText,
          isRecommended: review.IsRecommended ?? null,
        }
      : null,
    submissionId: reply.SubmissionId ?? null,
  };
}

/**
 * Failure is a value here, not an exception. Only the message for the photo field is passed on,
 * and a missing or empty one gives the general text.
 */
export function mapUploadPhotoResponse(reply: UploadReply): UploadedPhoto {
  if (reply.HasErrors) return { error: getFieldErrors(reply).photo?.Message || UNKNOWN_ERROR };
  const { Id, Sizes } = reply.Photo ?? {};
  return { thumbnailUrl: Sizes?.thumbnail?.Url ?? '', originallUrl: Sizes?.normal?.Url ?? '', id: Id ?? '' };
}

/**
 * Both halves are filled in even if the reply has only one, so callers can read either without
 * checks.
 */
export const submitFeedbackMapper = ({ Feedback: feedback }: FeedbackReply): ReviewFeedback => ({
  feedback: {
    helpfulness: {
      vote: feedback?.Helpfulness?.Vote ?? '',
      authorId: feedback?.Helpfulness?.AuthorId ?? '',
    },
    inappropriate: {
      authorId: feedback?.Inappropriate?.AuthorId ?? '',
      reasonText: feedback?.Inappropriate?.ReasonText ?? '',
    },
  },
});
