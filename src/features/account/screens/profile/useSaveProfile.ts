import { trackEvent } from '@/analytics';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getErrorText } from '@/core/http/serviceErrors';
import { changeProfile, type ProfileChange } from '@/core/session/accountThunks';
import { useAppDispatch } from '@/core/store/hooks';
import { getHomeAddress, restoreOwnAddresses } from '@/features/checkout/api/orderAddresses';
import { showAlert } from '@/platform/alert';
import { getFormName, type Mode, toSnakeCase } from '../../state/modes';

/**
 * Saves every change on the profile screen. Tells the customer the result, and calls `onSuccess` only after a success.
 * `mode` is null for changes without an editor. While a change is being saved, others are ignored, so the screen must
 * show that it is busy.
 */
export function useSaveProfile() {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();
  const [runOne, isSaving] = useOneAtATime();

  const save = (change: ProfileChange, mode: Mode | null, onSuccess: () => void) =>
    runOne(async () => {
      const before = getHomeAddress();
      const error = await dispatch(changeProfile(change));
      if (error) {
        const errorMsg = getErrorText(error);
        showAlert('Error', errorMsg);
        if (mode)
          trackEvent('Form_Error', {
            form_Name: getFormName(mode),
            errorMsg,
            errorType: `${toSnakeCase(mode)} Failure – My Profile`,
          });
        return;
      }
      void restoreOwnAddresses(before);
      if (mode) {
        showSnackbar({ text: `Your ${mode} has been updated` });
        trackEvent('Form_Completion_Clicks', { form_Name: getFormName(mode) });
      }
      onSuccess();
    });
  return [save, isSaving] as const;
}
