import { createRef, type RefObject, useEffect, useState } from 'react';
import type { TextInput } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { showAlert } from '@/platform/alert';
import { UNEXPLAINED_ERROR } from '../../api/reviewMappers';
import type { ReviewForm, ReviewFormValues } from '../../api/reviewRecords';
import { getProductReviewForm, submitProductReview } from '../../api/reviewsApi';
import { getInitialState, type ReviewFormErrors, type TypedField, validateReview } from './reviewForm';

/** A form that can't be had leaves the questions that every review answers. */
function useReviewForm(skuNumber: string, onLoad: (form: ReviewForm | null) => void) {
  const [form, setForm] = useState<ReviewForm | null>();
  useEffect(() => {
    let isWanted = true;
    const load = async () => {
      const reply = await getProductReviewForm(skuNumber).catch((error: unknown) => {
        notifyAboutError(error);
        return null;
      });
      if (!isWanted) return;
      setForm(reply);
      onLoad(reply);
    };
    void load();
    return () => {
      isWanted = false;
    };
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- once for each product
  }, [skuNumber]);
  return form;
}

const createInputs = (): Record<TypedField, RefObject<TextInput | null>> => ({
  title: createRef(),
  description: createRef(),
  name: createRef(),
  email: createRef(),
});

/** A review while it is being written. `onSubmit` is called once the service has taken it. */
export function useSubmitReview(skuNumber: string, onSubmit: () => void) {
  const [values, setValues] = useState(() => getInitialState(null));
  const [errors, setErrors] = useState<ReviewFormErrors>({});
  const [isSubmitting, setIsSubmitting] = useState(false);
  const { showSnackbar } = useOrvexSnackbar();
  const runOnce = useOneAtATime();
  const [inputs] = useState(createInputs);
  const form = useReviewForm(skuNumber, (loaded) => setValues(getInitialState(loaded)));

  const send = async () => {
    setIsSubmitting(true);
    try {
      const { hasErrors, errorMessage } = await submitProductReview(skuNumber, values);
      if (hasErrors) return showAlert('Kestrova', errorMessage || UNEXPLAINED_ERROR);
      onSubmit();
      showSnackbar({ text: 'Thank you for submitting a review.' });
    } catch (error) {
      notifyAboutError(error);
      showAlert('Kestrova', UNEXPLAINED_ERROR);
    } finally {
      setIsSubmitting(false);
    }
  };

  const submit = () => {
    const found = validateReview(values);
    setErrors(found);
    const [first] = Object.keys(found) as (keyof ReviewFormErrors)[];
    if (!first) void runOnce(send);
    // It may be far above the button.
    else if (first !== 'agreedConditions') inputs[first].current?.focus();
  };

  return {
    form: form ?? null,
    isLoading: form === undefined,
    values,
    errors,
    isSubmitting,
    change: (changed: Partial<ReviewFormValues>) => {
      setValues((current) => ({ ...current, ...changed }) as ReviewFormValues);
      setErrors((current) =>
        Object.fromEntries(Object.entries(current).filter(([name]) => !(name in changed))),
      );
    },
    addPhoto: (url: string) => setValues((current) => ({ ...current, photos: [...current.photos, url] })),
    removePhoto: (url: string) =>
      setValues((current) => ({ ...current, photos: current.photos.filter((photo) => photo !== url) })),
    submit,
    inputs,
  };
}
