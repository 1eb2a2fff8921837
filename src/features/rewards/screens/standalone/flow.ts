import type { StackScreenProps } from '@react-navigation/stack';
import { REQUEST_FAILED, USER_TYPE } from '@/core/constants';
import { getErrorStatus, getErrorText, isRejection } from '@/core/http/serviceErrors';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import type { StandaloneRewardsRoutes } from '../../state/rewardsRoutes';

export type FlowProps = StackScreenProps<StandaloneRewardsRoutes>;

/** Takes the place of the whole flow: there is nothing left to go back to. */
export const showCongratulations = ({ navigation, route }: FlowProps): void =>
  leaveScreen(navigation, () =>
    navigation.reset({
      index: 0,
      routes: [{ name: 'StandaloneCompleteLinkRewardsScreen', params: route.params }],
    }),
  );

/** That somebody is a member already may be our own doing. */
const isMemberAlready = (error: unknown) => getErrorStatus(error) === 409;

/** Closes the flow from any of its screens. */
export const closeFlow = (navigation: FlowProps['navigation']) => navigation.getParent()?.goBack();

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
    const mayBeMember = !isRejection(error) || isMemberAlready(error);
    const customer = mayBeMember ? await fetchAllUserData() : undefined;
    if (customer?.userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) return undefined;
    // Whoever has left the form doesn't see its message.
    if (!navigation.isFocused()) showAlert('Kestrova Rewards®', getErrorText(error, REQUEST_FAILED));
    throw error;
  }
}
