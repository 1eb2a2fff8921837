import { useNavigationState, useRoute } from '@react-navigation/native';

/** Whether this is the first screen of its navigator, with nothing to go back to. */
export function useIsFirstRouteInParent(): boolean {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => routes[0]?.key === key);
}
