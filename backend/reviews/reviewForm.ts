/*
 * Describes the review form, checks what customers send and turns it into a Review. formFields
 * gives the app the fields to show for a product. A sent form passes through sentReview first,
 * then hasReviewed looks for an earlier review by the same address, and toReview builds the record
 * to store.
 */
import { z } from 'zod';
import type { Product, Review, World } from '../world/types';

interface Field {
  Id: string;
  Type: string;
  Label: string;
  Required: boolean;
  Options: { Label: string; Value: string }[];
}

/**
 * The value of an option is its label without spaces and punctuation, so "A repair shop" becomes
 * "Arepairshop".
 */
const field = (Id: string, Type: string, Label: string, options: string[] = []): Field => ({
  Id,
  Type,
  Label,
  Required: false,
  Options: options.map((Label) => ({ Label, Value: Label.replace(/\W+/g, '') })),
});

/**
 * The form and the schema share this key, so the answer is found under the name that the app was
 * given.
 */
const vehicleField = 'additionalfield_Vehicle';

/** The fields of every form. */
const usualFields = [
  field('rating', 'IntegerInput', 'Overall Rating'),
  field('title', 'TextInput', 'Review Title'),
  field('reviewtext', 'TextAreaInput', 'Review'),
  field('usernickname', 'TextInput', 'Nickname'),
  field('useremail', 'TextInput', 'Email'),
];

const whoFits = field('contextdatavalue_WhoFits', 'SelectInput', 'Who does the work on your vehicle?', [
  'I do it myself',
  'A friend or relative',
  'A repair shop',
  'I am a mechanic',
]);
const howOften = field('contextdatavalue_HowOften', 'SelectInput', 'How often do you use it?', [
  'Every day',
  'Every weekend',
  'A few times a year',
]);

/** The fields that depend on the part: its vehicle and who installed it, or how often a tool is used. */
const ownFields = ({ fits, shelf }: Product) => {
  // Having a vehicle fit decides first: a product with `fits` gets the vehicle questions even if
  // its shelf is under /tools.
  if (fits) return [field(vehicleField, 'TextInput', 'What vehicle is it for?'), whoFits];
  return shelf.path.startsWith('/tools') ? [howOften] : [];
};

/**
 * Keyed by field id, so two fields with the same id would leave just the later one.
 */
export const formFields = (product: Product) =>
  Object.fromEntries([...usualFields, ...ownFields(product)].map((one) => [one.Id, one]));

/**
 * All values arrive as text, hence the coercion of the rating: a missing one becomes NaN and an
 * empty one 0, and both are refused with the same message. Trimming comes before the length
 * checks, so spaces at the ends don't count towards the 20 characters. Keys that aren't listed
 * here are dropped from the result.
 */
export const sentReview = z.object({
  rating: z.coerce.number('Please choose a rating.').int().min(1, 'Please choose a rating.').max(5),
  title: z.string('Please enter a title.').trim().min(1, 'Please enter a title.').max(50),
  reviewtext: z
    .string('Please write a few words.')
    .trim()
    .min(20, 'Tell us a little more: a review needs at least 20 characters.')
    .max(10_000, 'A review can have up to 10,000 characters.')
    .refine((text) => !/https?:|www\.|\S@\S+\.\S/i.test(text), 'Please leave out web and e-mail addresses.'),
  userNickname: z.string('Please enter a name.').trim().min(1, 'Please enter a name.').max(25),
  useremail: z.email('Please enter a valid email address.'),
  isRecommended: z.enum(['true', 'false']).optional(),
  agreedtotermsandconditions: z.literal('true', 'Please agree to the terms and conditions.'),
  [vehicleField]: z.string().trim().max(60, 'Please name your vehicle in up to 60 characters.').optional(),
});
export type SentReview = z.infer<typeof sentReview>;

/**
 * An unanswered recommendation stays undefined rather than false, which toReviewReply sends as
 * null. An empty vehicle also becomes undefined, so the reply has no vehicle field.
 */
export const toReview = (form: SentReview, id: string, sku: string, photos: string[]): Review => ({
  id,
  sku,
  rating: form.rating,
  title: form.title,
  text: form.reviewtext,
  nickname: form.userNickname,
  email: form.useremail,
  date: new Date(),
  isRecommended: form.isRecommended && form.isRecommended === 'true',
  vehicle: (form[vehicleField] as string | undefined) || undefined,
  photos,
  helpful: 0,
  unhelpful: 0,
});

/**
 * Looks at stored reviews, not at samples. The case of the address doesn't matter, and a review
 * without an address never matches.
 */
export const hasReviewed = ({ reviews }: World, sku: string, email: string) =>
  reviews.some((review) => review.sku === sku && review.email?.toLowerCase() === email.toLowerCase());
