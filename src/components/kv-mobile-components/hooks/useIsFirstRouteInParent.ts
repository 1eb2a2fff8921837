import { useNavigationState, useRoute } from '@react-navigation/native';

/** Whether there is no screen below this one in its navigator, and so nothing to go back to. */
export function useIsFirstRouteInParent(): boolean {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => routes[0]?.key === key);
}
