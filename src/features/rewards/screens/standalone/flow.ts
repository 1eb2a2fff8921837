import type { StackScreenProps } from '@react-navigation/stack';
import { REQUEST_FAILED, USER_TYPE } from '@/core/constants';
import { getErrorStatus, getErrorText, isRejection } from '@/core/http/serviceErrors';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import type { StandaloneRewardsRoutes } from '../../state/rewardsRoutes';

export type FlowProps = StackScreenProps<StandaloneRewardsRoutes>;

/** Replaces the history of the flow, so that the customer can't go back to its forms. */
export const showCongratulations = ({ navigation, route }: FlowProps): void =>
  leaveScreen(navigation, () =>
    navigation.reset({
      index: 0,
      routes: [{ name: 'StandaloneCompleteLinkRewardsScreen', params: route.params }],
    }),
  );

/** A 409 may come from an earlier request of this app that succeeded without an answer. */
const isAlreadyMember = (error: unknown) => getErrorStatus(error) === 409;

export const closeFlow = (navigation: FlowProps['navigation']) => navigation.getParent()?.goBack();

/**
 * Awaits a request that makes the customer a member. If its answer is lost, a second request would be rejected, so the
 * customer's profile is checked instead. Resolves to undefined if only the profile confirms the membership.
 */
export async function confirmMembership<Reply>(
  request: Promise<Reply>,
  navigation: FlowProps['navigation'],
): Promise<Reply | undefined> {
  try {
    return await request;
  } catch (error) {
    const mayBeMember = !isRejection(error) || isAlreadyMember(error);
    const customer = mayBeMember ? await fetchAllUserData() : undefined;
    if (customer?.userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) return undefined;
    // The error in the form isn't visible any more.
    if (!navigation.isFocused()) showAlert('Kestrova Rewards®', getErrorText(error, REQUEST_FAILED));
    throw error;
  }
}
