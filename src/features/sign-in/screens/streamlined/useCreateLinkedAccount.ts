import type { StackScreenProps } from '@react-navigation/stack';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { linkRewardsAccount } from '@/features/rewards/api/rewardsAccountApi';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { CreateAccountBody } from '../../state/createAccountSchema';
import type { CreateAccountParams, StreamlinedRoutes } from '../../state/streamlinedRoutes';

/** Removes the chosen rewards account, because the customer chooses another one or none. */
export const withoutRewards = (params: CreateAccountParams): CreateAccountParams => ({
  ...params,
  rewardsID: undefined,
  rewardsLinkingId: undefined,
  rewardsSource: undefined,
});

interface CreateLinkedAccountOptions {
  navigation: StackScreenProps<StreamlinedRoutes, 'CreateAccountScreen'>['navigation'];
  params: StreamlinedRoutes['CreateAccountScreen'];
  createAccount: (body: CreateAccountBody) => unknown;
}

/**
 * Creates an online account for a rewards account, after verifying that the rewards account belongs to the customer. If
 * their name and phone number aren't enough proof, a security question comes first.
 */
export const useCreateLinkedAccount = ({ navigation, params, createAccount }: CreateLinkedAccountOptions) =>
  useMutation(
    ({ email, firstName, lastName, addresses }: CreateAccountBody) => {
      const { phoneNumber, postalCode: zipCode } = addresses[0].items;
      const { rewardsID = '', rewardsLinkingId } = params;
      const rewardsAccount = rewardsLinkingId ? { rewardsLinkingId } : { rewardsId: rewardsID };
      return linkRewardsAccount({
        verifyAccountBody: {
          email,
          firstName,
          isRegisterFlow: true,
          lastName,
          phoneNumber,
          zipCode,
          ...rewardsAccount,
        },
      });
    },
    {
      onSuccess: ({ validateQuestionsRequired, rewardsProfileInfo }, [body]) => {
        const rewardsNumber = rewardsProfileInfo?.rewardsId;
        const authInfo = { ...body, rewardsNumber };
        if (!validateQuestionsRequired) return createAccount(authInfo);
        return leaveScreen(navigation, () =>
          navigation.navigate('SecurityQuestionScreen', {
            ...params,
            rewardsNumber: rewardsNumber ?? '',
            authInfo,
          }),
        );
      },
    },
  );
