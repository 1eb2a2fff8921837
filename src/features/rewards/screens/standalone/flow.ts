import type { StackScreenProps } from '@react-navigation/stack';
import { stayBusy } from '@/components/kv-mobile-components/hooks/useOneAtATime';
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
 * the profile tells whether it was done: there is no reply then. Whoever has become a member on another phone meanwhile
 * may have another account than this one: `rewardsId`, or as much as is known of its end.
 */
export async function becomeMember<Reply>(
  request: Promise<Reply>,
  navigation: FlowProps['navigation'],
  rewardsId = '',
): Promise<Reply | undefined> {
  try {
    return await request;
  } catch (error) {
    const tell = () => showAlert('Kestrova Rewards®', getErrorText(error, REQUEST_FAILED));
    const mayBeMember = !isRejection(error) || isMemberAlready(error);
    const customer = mayBeMember ? await fetchAllUserData() : undefined;
    if (customer?.userType !== USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) {
      // Whoever has left the form doesn't see its message.
      if (!navigation.isFocused()) tell();
      throw error;
    }
    // The number is missing while the connection that has lost the answer isn't back for everything.
    if (!customer.rewardsId || customer.rewardsId.endsWith(rewardsId.slice(-4))) return undefined;
    closeFlow(navigation);
    tell();
    return stayBusy();
  }
}
