import { useEffect } from 'react';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setSaveForLaterState } from '../../state/saveForLaterSlice';

/** Shows a snackbar once after a line was moved to the saved list, above the panel at the bottom. */
export function useSavedConfirmation(marginBottom: number) {
  const dispatch = useAppDispatch();
  const moveToSFLSuccess = useAppSelector((state) => state.saveForLater.moveToSFLSuccess);
  const { showSnackbar } = useOrvexSnackbar();
  useEffect(() => {
    if (!moveToSFLSuccess) return;
    dispatch(setSaveForLaterState({ moveToSFLSuccess: false }));
    showSnackbar({ text: 'Moved to Saved for Later', hapticFeedback: true, style: { marginBottom } });
  }, [dispatch, marginBottom, moveToSFLSuccess, showSnackbar]);
}
