/** What all replies of the reviews service have in common. Errors arrive in a reply with a successful HTTP status. */
export interface BaseReply {
  HasErrors?: boolean;
}

export interface FormErrors {
  FormErrors?: { FieldErrors?: Partial<Record<string, { Message: string }>> } | null;
}

export interface ProductEntry {
  Id: string;
  TotalReviewCount?: number;
  ReviewStatistics?: {
    AverageOverallRating?: number | null;
    RatingDistribution?: { RatingValue: number; Count?: number }[];
  };
}

export interface ProductsReply extends BaseReply {
  Results?: ProductEntry[];
}

interface PhotoSize {
  Id: string;
  Url: string;
}

export interface PhotoEntry {
  Id: string;
  Sizes?: { normal?: PhotoSize; thumbnail?: PhotoSize; large?: PhotoSize };
}

export interface ReviewEntry {
  Id: string;
  Rating: number;
  IsRecommended: boolean | null;
  ReviewText: string;
  SubmissionTime: string;
  Title: string;
  UserNickname: string;
  AdditionalFields?: { Vehicle?: { Value: string; Id: string; Label: string } };
  Photos?: PhotoEntry[];
  Badges?: Record<string, object>;
  TotalPositiveFeedbackCount: number;
  TotalNegativeFeedbackCount: number;
  AuthorId: string;
}

export interface ReviewsReply extends BaseReply {
  Results?: ReviewEntry[];
  Limit: number;
  Offset: number;
  TotalResults: number;
}

export interface FormField {
  Type: string;
  Label: string;
  Id: string;
  Options?: { Label: string; Value: string }[] | null;
  Required?: boolean;
}

export interface ReviewFormReply {
  Data?: { Fields?: Record<string, FormField> };
}

export interface SubmitReply extends BaseReply, FormErrors {
  SubmissionId?: string | null;
  Review?: Pick<ReviewEntry, 'Rating' | 'SubmissionTime' | 'Title' | 'ReviewText' | 'IsRecommended'> | null;
}

export interface FeedbackReply extends BaseReply {
  Feedback?: {
    Helpfulness?: { Vote?: string; AuthorId?: string };
    Inappropriate?: { AuthorId?: string; ReasonText?: string };
  };
}

export interface UploadReply extends BaseReply, FormErrors {
  Photo?: { Id?: string | null; Sizes?: Partial<Record<'thumbnail' | 'normal', { Url?: string }>> } | null;
}
