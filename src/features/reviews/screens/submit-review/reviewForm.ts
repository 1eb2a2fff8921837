import {
  descriptionValidation,
  emailValidation,
  nameValidation,
  titleValidation,
} from '@/components/kv-mobile-components/utilities/validators';
import type { ReviewForm, ReviewFormValues } from '../../state/reviewRecords';

const emptyValues: ReviewFormValues = {
  rating: null,
  title: '',
  description: '',
  photos: [],
  isRecommended: null,
  name: '',
  email: '',
  agreedConditions: false,
};

export const getDynamicFields = (form?: ReviewForm | null) =>
  form ? [...form.additionalFields, ...form.contextDataValueFields] : [];

export const getInitialState = (form?: ReviewForm | null): ReviewFormValues => ({
  ...emptyValues,
  ...Object.fromEntries(getDynamicFields(form).map(({ id, value }) => [id, value ?? ''])),
});

/** Whether all required fields are filled in. */
export const getFormButtonState = (values: ReviewFormValues): boolean =>
  !!(
    values.title &&
    values.description &&
    values.agreedConditions &&
    values.rating &&
    values.name &&
    values.email
  );

export type TypedField = 'title' | 'description' | 'name' | 'email';

/** The error of each field, in the order of the form. */
export type ReviewFormErrors = Partial<Record<TypedField | 'agreedConditions', string>>;

export const validateReview = (values: ReviewFormValues): ReviewFormErrors =>
  Object.fromEntries(
    Object.entries({
      title: titleValidation(values.title),
      description: descriptionValidation(values.description),
      name: nameValidation(values.name),
      email: emailValidation(values.email),
      agreedConditions: values.agreedConditions ? '' : 'Please sign Terms & Conditions.',
    }).filter(([, message]) => message),
  );
