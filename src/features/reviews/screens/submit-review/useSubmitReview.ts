import { useQueryClient } from '@tanstack/react-query';
import { createRef, type RefObject, useState } from 'react';
import type { TextInput } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { dispatch } from '@/core/store/storeAccess';
import { updateProduct } from '@/features/catalogue/state/productListSlice';
import { showAlert } from '@/platform/alert';
import { openKeyboard } from '@/platform/keyboard';
import { UNKNOWN_ERROR } from '../../api/reviewMappers';
import { getProductReviewForm, getShelfProductRatings, submitProductReview } from '../../api/reviewsApi';
import type { ReviewFormValues } from '../../state/reviewRecords';
import { getInitialState, type ReviewFormErrors, type TypedField, validateReview } from './reviewForm';

/** Undefined while the form loads. Null after a failure: then the form has no additional questions. */
function useReviewForm(skuNumber: string) {
  const { data, error } = useFetch({ queryFn: () => getProductReviewForm(skuNumber), watch: skuNumber });
  return error ? null : data;
}

const createInputs = (): Record<TypedField, RefObject<TextInput | null>> => ({
  title: createRef(),
  description: createRef(),
  name: createRef(),
  email: createRef(),
});

/** Updates the stars of the part in the lists behind this screen. */
async function refreshTiles(skuNumber: string): Promise<void> {
  const { overallRating, totalReviewCount } = (await getShelfProductRatings([skuNumber]))?.[skuNumber] ?? {};
  if (totalReviewCount) dispatch(updateProduct({ skuNumber, overallRating, totalReviewCount }));
}

/** The state of the review form. `onSubmit` is called when the service has accepted the review. */
export function useSubmitReview(skuNumber: string, onSubmit: () => void) {
  const form = useReviewForm(skuNumber);
  const [written, setWritten] = useState<Partial<ReviewFormValues>>({});
  const values = { ...getInitialState(form), ...written } as ReviewFormValues;
  const [errors, setErrors] = useState<ReviewFormErrors>({});
  const { showSnackbar } = useOrvexSnackbar();
  const [runOne, isSubmitting] = useOneAtATime();
  const [inputs] = useState(createInputs);
  const queryClient = useQueryClient();

  const send = async () => {
    try {
      const { hasErrors, errorMessage } = await submitProductReview(skuNumber, values);
      if (hasErrors) return showAlert('Kestrova', errorMessage || UNKNOWN_ERROR);
      onSubmit();
      // The product page behind this screen may still say that there are no reviews.
      void queryClient.invalidateQueries({ queryKey: ['product-rating', skuNumber] });
      void refreshTiles(skuNumber);
      showSnackbar({ text: 'Thank you for submitting a review.' });
    } catch (error) {
      notifyAboutError(error);
      showAlert('Kestrova', UNKNOWN_ERROR);
    }
  };

  const submit = () => {
    const newErrors = validateReview(values);
    setErrors(newErrors);
    const [first] = Object.keys(newErrors) as (keyof ReviewFormErrors)[];
    if (!first) void runOne(send);
    // The first wrong field may be far above the button.
    else if (first !== 'agreedConditions') openKeyboard(inputs[first].current);
  };

  return {
    form,
    isLoading: form === undefined,
    values,
    errors,
    isSubmitting,
    change: (changedValues: Partial<ReviewFormValues>) => {
      setWritten((current) => ({ ...current, ...changedValues }));
      setErrors((current) =>
        Object.fromEntries(Object.entries(current).filter(([name]) => !(name in changedValues))),
      );
    },
    addPhoto: (url: string) =>
      setWritten((current) => ({ ...current, photos: [...(current.photos ?? []), url] })),
    removePhoto: (url: string) =>
      setWritten((current) => ({ ...current, photos: current.photos?.filter((photo) => photo !== url) })),
    submit,
    inputs,
  };
}
