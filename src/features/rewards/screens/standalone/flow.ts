import type { StackScreenProps } from '@react-navigation/stack';
import { whenFocused } from '@/navigation/whenFocused';
import type { StandaloneRewardsRoutes } from '../../state/rewardsRoutes';

export type FlowProps = StackScreenProps<StandaloneRewardsRoutes>;

/** Takes the place of the whole flow: there is nothing left to go back to. */
export const showCongratulations = ({ navigation, route }: FlowProps): void =>
  whenFocused(navigation, () =>
    navigation.reset({
      index: 0,
      routes: [{ name: 'StandaloneCompleteLinkRewardsScreen', params: route.params }],
    }),
  );

/** Closes the flow from any of its screens. */
export const closeFlow = (navigation: FlowProps['navigation']) => navigation.getParent()?.goBack();
