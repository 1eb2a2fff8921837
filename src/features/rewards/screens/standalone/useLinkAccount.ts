import { useState } from 'react';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { LOADING_TAGS, REQUEST_FAILED, SUPPORT_PHONE_NUMBER } from '@/core/constants';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { whileLoading } from '@/core/store/loading';
import { leaveScreen } from '@/navigation/leaveScreen';
import {
  linkRewardsAccount,
  type VerifyAccountBody,
  type VerifyAccountReply,
} from '../../api/rewardsAccountApi';
import { confirmMembership, type FlowProps, showCongratulations } from './flow';

const NOT_FOUND = `We couldn't find your Rewards ID. Please double-check your information, or call customer service at  ${SUPPORT_PHONE_NUMBER}`;

interface LinkFailure {
  text: string;
  /** The back end has answered that there is no such account. */
  isNotFound: boolean;
}

/** Links a rewards account to the customer's online account, and opens the next screen. */
export function useLinkAccount({ navigation, route }: FlowProps) {
  const [failure, setFailure] = useState<LinkFailure>();
  const [runOne, isLinking] = useOneAtATime();

  async function openNextScreen(reply?: VerifyAccountReply) {
    if (reply?.validateQuestionsRequired)
      leaveScreen(navigation, () =>
        navigation.navigate('StandaloneSecurityQuestionScreen', {
          ...route.params,
          rewardsNumber: reply.rewardsProfileInfo?.rewardsId ?? '',
        }),
      );
    else if (!reply || reply.kvProfileInfo) {
      await fetchAllUserData();
      showCongratulations({ navigation, route });
    } else setFailure({ text: NOT_FOUND, isNotFound: true });
  }

  const linkAccount = (verifyAccountBody: VerifyAccountBody) =>
    runOne(async () => {
      setFailure(undefined);
      try {
        const reply = await confirmMembership(linkRewardsAccount({ verifyAccountBody }), navigation);
        await whileLoading(LOADING_TAGS.LINKING_REWARDS, () => openNextScreen(reply));
      } catch (error) {
        const isNotFound = isRejection(error);
        setFailure({ text: getErrorText(error, isNotFound ? NOT_FOUND : REQUEST_FAILED), isNotFound });
      }
    });

  return { linkAccount, isLinking, failure, clearFailure: () => setFailure(undefined) };
}
