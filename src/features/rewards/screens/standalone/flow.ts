import type { StackScreenProps } from '@react-navigation/stack';
import { isAxiosError } from 'axios';
import { REQUEST_FAILED, USER_TYPE } from '@/core/constants';
import { getErrorText, isRefused } from '@/core/http/serviceErrors';
import { fetchUserDetails } from '@/core/session/sessionApi';
import { whenFocused } from '@/navigation/whenFocused';
import { showAlert } from '@/platform/alert';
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

/** That somebody is a member already may be our own doing. */
const isMemberAlready = (error: unknown) => isAxiosError(error) && error.response?.status === 409;

/**
 * Awaits a request that makes the customer a member. Where only its answer was lost, every other try would be refused, so
 * the profile tells whether it was done: there is no reply then.
 */
export async function becomeMember<Reply>(
  request: Promise<Reply>,
  navigation: FlowProps['navigation'],
): Promise<Reply | undefined> {
  try {
    return await request;
  } catch (error) {
    const customer = isRefused(error) && !isMemberAlready(error) ? undefined : await fetchUserDetails();
    if (Number(customer?.userType) === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) return undefined;
    // Whoever has left the form doesn't see its message.
    if (!navigation.isFocused()) showAlert('Kestrova Rewards®', getErrorText(error, REQUEST_FAILED));
    throw error;
  }
}

/** Closes the flow from any of its screens. */
export const closeFlow = (navigation: FlowProps['navigation']) => navigation.getParent()?.goBack();
