/*
 * Ties the Redux hooks to the types of the app's store, so that components needn't name them, and
 * adds a check for several loading tags at once.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { LoadingTag } from '@/core/constants';
import { createLoadingSelector } from './loading';
import type { AppDispatch, RootState } from './store';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

/** Whether any of these tags is active. */
export const useIsLoading = (...tags: LoadingTag[]) =>
  useAppSelector((state) => tags.map(createLoadingSelector).some((isActive) => isActive(state)));
