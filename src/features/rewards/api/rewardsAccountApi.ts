import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { sanitizePhoneNumber } from '@/core/formatters';
import { postRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import type { SignUpFormValues } from '../state/signUpSchema';

/** Either of the account's two ids. */
type RewardsAccountId =
  | { rewardsId: string; rewardsLinkingId?: undefined }
  | { rewardsLinkingId: string; rewardsId?: undefined };

/** The new online account that the rewards account is linked to. */
interface NewCustomer {
  email: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  zipCode: string;
  isRegisterFlow: true;
}

export type VerifyAccountBody = RewardsAccountId & Partial<NewCustomer>;

export interface VerifyAccountReply {
  /** The account is linked only after the customer answers a security question. */
  validateQuestionsRequired?: boolean;
  rewardsProfileInfo?: { rewardsId?: string };
  /** Present only when the account is linked. */
  kvProfileInfo?: object;
}

export type SecurityQuestionKey = 'PHONE_NUMBER' | 'ZIP_CODE' | 'LAST_NAME' | 'FIRST_NAME';

export interface SecurityQuestionBody {
  rewardsId: string;
  securityQuestionKey: SecurityQuestionKey;
  securityAnswer: string;
  isRegisterFlow: true;
}

/**
 * A request that times out may still have succeeded on the back end, so callers check that before they report a
 * failure.
 */
const send = <Reply>(url: string, body: object) => withTimeout(postRequest<Reply>(url, body));

/** Creates an online account, but doesn't sign the customer in. */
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

/** Creates a rewards account for the signed-in customer. */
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

/** Rejects when the answer is wrong. */
export const validateSecurityQuestions = (body: SecurityQuestionBody) =>
  send<unknown>(URLBuilderNew.validateSecurityQuestion(), body);

/** Tells the back end that the customer has seen a notice about the rewards programme. Never rejects. */
export const acknowledgeAlert = async (alertType: string): Promise<void> => {
  await postRequest(URLBuilderNew.loyaltyAcknowledgement(), { alertType }).catch(notifyAboutError);
};
