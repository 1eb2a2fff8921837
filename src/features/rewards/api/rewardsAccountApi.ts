import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { sanitizePhoneNumber } from '@/core/formatters';
import { postRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import type { SignUpFormValues } from '../state/signUpSchema';

/** Names the rewards account by one of its two ids. */
type RewardsAccountName =
  | { rewardsId: string; rewardsLinkingId?: undefined }
  | { rewardsLinkingId: string; rewardsId?: undefined };

/** Who opens an online account and wants the rewards account linked to it. */
interface NewCustomer {
  email: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  zipCode: string;
  isRegisterFlow: true;
}

export type VerifyAccountBody = RewardsAccountName & Partial<NewCustomer>;

export interface VerifyAccountReply {
  /** The account isn't linked before a security question is answered. */
  validateQuestionsRequired?: boolean;
  rewardsProfileInfo?: { rewardsId?: string };
  /** Only there once the account is linked. */
  kvProfileInfo?: object;
}

export type SecurityQuestionKey = 'PHONE_NUMBER' | 'ZIP_CODE' | 'LAST_NAME' | 'FIRST_NAME';

export interface SecurityQuestionBody {
  rewardsId: string;
  securityQuestionKey: SecurityQuestionKey;
  securityAnswer: string;
  isRegisterFlow: true;
}

/** What is late may still be done: whoever sends it again, or reads the profile, learns that. */
const send = <Reply>(url: string, body: object) => withTimeout(postRequest<Reply>(url, body));

/** Creates an online account. Nobody is signed in by it. */
export async function createAccount(account: object): Promise<void> {
  try {
    await send(URLBuilderNew.getCurrentUserUrl(), {
      ...account,
      checkPasswordRules: true,
      otherOptions: { activeSubscriptionsAsCSV: '', mobileApp: 'true' },
      rememberMe: true,
    });
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}

/** Gives the customer who is signed in a rewards account. */
export async function createRewardsAccount(email: string, form: SignUpFormValues): Promise<void> {
  await send(URLBuilderNew.getCreateRewardsAccountUrl(), {
    email,
    firstName: form.firstName,
    lastName: form.lastName,
    postalCode: form.zipCode.slice(0, 5),
    phoneNumber: sanitizePhoneNumber(form.phoneNumber),
    receivePromoAndSpecialEvents: true,
  });
}

export const linkRewardsAccount = ({ verifyAccountBody }: { verifyAccountBody: VerifyAccountBody }) =>
  send<VerifyAccountReply>(URLBuilderNew.validateRewardsAccount(), verifyAccountBody);

/** A wrong answer is a failure. */
export const validateSecurityQuestions = (body: SecurityQuestionBody) =>
  send<unknown>(URLBuilderNew.validateSecurityQuestion(), body);

/** Tells that the customer has seen a notice about the programme. Never fails. */
export const acknowledgeAlert = async (alertType: string): Promise<void> => {
  await postRequest(URLBuilderNew.loyaltyAcknowledgement(), { alertType }).catch(notifyAboutError);
};
