import { useEffect } from 'react';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { useAppSelector } from '@/core/store/hooks';
import { dispatch } from '@/core/store/storeAccess';
import { saveForLaterSelector, setSaveForLaterState } from '@/features/cart/state/saveForLaterSlice';

/** Says once that a line has moved to the saved list, above what is pinned to the bottom. */
export function useSavedConfirmation(marginBottom: number) {
  const { moveToSFLSuccess } = useAppSelector(saveForLaterSelector);
  const { showSnackbar } = useOrvexSnackbar();
  useEffect(() => {
    if (!moveToSFLSuccess) return;
    dispatch(setSaveForLaterState({ moveToSFLSuccess: false }));
    showSnackbar({ text: 'Moved to Saved for Later', hapticFeedback: true, style: { marginBottom } });
  }, [marginBottom, moveToSFLSuccess, showSnackbar]);
}
