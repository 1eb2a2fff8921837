/** How many reviews give so many stars. */
export interface RatingDistributionEntry {
  ratingValue: number;
  count: number;
}

/** The reviews of a product in numbers. */
export interface ProductRatingSummary {
  /** With one decimal; 0 without any review. */
  overallRating: number;
  totalReviewCount: number;
  /** Star values that nobody gave may be missing. */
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
  /** What the customer answered to the question for their vehicle. */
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
  /** How many match the request in all. */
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

/** A question that the reviews service asks besides. */
export interface ReviewFormField {
  /** One of `GenericFieldType`; others may come. */
  type: string;
  label: string;
  /** The answer is sent under it. */
  id: string;
  options: { label: string; value: string }[];
  required: boolean;
  value: string | null;
}

export interface ReviewForm {
  additionalFields: ReviewFormField[];
  contextDataValueFields: ReviewFormField[];
}

/** What a customer has written. The answers to the service's own questions stand beside it, each under its id. */
export interface ReviewFormValues {
  rating: number | null;
  title: string;
  description: string;
  /** Addresses of the uploaded photos' small pictures. */
  photos: string[];
  isRecommended: boolean | null;
  name: string;
  email: string;
  agreedConditions: boolean;
  [dynamicField: string]: string | number | boolean | string[] | null;
}

export interface ReviewSubmitResult {
  /** What the service says to each field, a line each. */
  errorMessage: string | null;
  hasErrors: boolean;
  /** A refusal may come without it. */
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

/** The product as the screens of its reviews get it. */
export interface ProductInfo {
  name: string;
  imageUrl: string;
  skuNumber: string;
  partNumber: string;
}
