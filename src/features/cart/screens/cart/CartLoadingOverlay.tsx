import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingSelector } from '@/core/store/loading';
import { useHasLineChanges } from '../../state/lineChanges';

/** Covers the cart while it is busy: for a limited time during a read, and until the end during a change. */
export function CartLoadingOverlay({ isChanging }: { isChanging: boolean }) {
  const hasLineChanges = useHasLineChanges();
  const loading = useAppSelector((state) => state.loading);
  const isActive = (tag: keyof typeof LOADING_TAGS) => getLoadingSelector({ loading }, LOADING_TAGS[tag]);
  const isReading = isActive('CART_SCREEN') || isActive('GET_PROFILE_DETAILS') || isActive('SIGNING_UP');
  const isSending =
    isChanging || isActive('MOVE_TO_SAVE_FOR_LATER') || (hasLineChanges && isActive('CART_SCREEN'));

  const isCovered = [useIsCovered(isReading), useIsCovered(isSending, true)].includes(true);
  // The sign-in has an overlay of its own.
  return <Loading isLoading={isCovered && !isActive('LOGGING_IN')} testID="cart-screen-loading" />;
}
