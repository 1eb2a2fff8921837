/** The number of reviews with this number of stars. */
export interface RatingDistributionEntry {
  ratingValue: number;
  count: number;
}

/** The average rating of a product, and the number of its reviews. */
export interface ProductRatingSummary {
  /** With one decimal. 0 without any reviews. */
  overallRating: number;
  totalReviewCount: number;
  /** Star values without reviews may be missing. */
  ratingDistribution: RatingDistributionEntry[];
}

export interface ReviewPhoto {
  sizes: Record<'normal' | 'thumbnail' | 'large', { id: string; url: string }>;
}

export interface ProductReview {
  id: string;
  rating: number;
  isRecommended: boolean | null;
  reviewText: string;
  /** "2027-03-05T14:07:00.000+00:00" */
  submissionTime: string;
  title: string;
  userNickname: string;
  /** The answer to the question about the vehicle. */
  additionalFields: { vehicle: { value?: string; id?: string; label?: string } };
  photos: ReviewPhoto[];
  badges: Partial<Record<string, object>>;
  totalPositiveFeedbackCount: number;
  totalNegativeFeedbackCount: number;
  authorId: string;
}

export interface ReviewPage {
  reviews: ProductReview[];
  limit: number;
  offset: number;
  /** The number of all reviews that match the request. */
  totalResults: number;
}

export type ReviewVote = 'positive' | 'negative' | 'inappropriate';

export interface ReviewFeedback {
  feedback: {
    helpfulness: { vote: string; authorId: string };
    inappropriate: { authorId: string; reasonText: string };
  };
}

export enum GenericFieldType {
  Select = 'SelectInput',
  Boolean = 'BooleanInput',
  Text = 'TextInput',
}

/** An additional question of the reviews service. */
export interface ReviewFormField {
  /** Usually one of `GenericFieldType`. The service may send others. */
  type: string;
  label: string;
  /** The name with which the answer is sent. */
  id: string;
  options: { label: string; value: string }[];
  required: boolean;
  value: string | null;
}

export interface ReviewForm {
  additionalFields: ReviewFormField[];
  contextDataValueFields: ReviewFormField[];
}

/** The values of the review form. The answers to additional questions have the id of their question as key. */
export interface ReviewFormValues {
  rating: number | null;
  title: string;
  description: string;
  /** The thumbnail URLs of the uploaded photos. */
  photos: string[];
  isRecommended: boolean | null;
  name: string;
  email: string;
  agreedConditions: boolean;
  [dynamicField: string]: string | number | boolean | string[] | null;
}

export interface ReviewSubmitResult {
  /** The errors of all fields, one per line. */
  errorMessage: string | null;
  hasErrors: boolean;
  /** May be missing in a rejection. */
  review: {
    rating: number;
    submissionTime: string;
    title: string;
    description: string;
    isRecommended: boolean | null;
  } | null;
  submissionId: string | null;
}

export type UploadedPhoto = { thumbnailUrl: string; originallUrl: string; id: string } | { error: string };

/** The data of a product that the review screens need. */
export interface ProductInfo {
  name: string;
  imageUrl: string;
  skuNumber: string;
  partNumber: string;
}
