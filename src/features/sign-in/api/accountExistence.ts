import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postQuery } from '@/core/http/requests';

interface AccountExistenceReply {
  passwordExistsFlag?: boolean;
  ecommerceAccountExistsFlag?: boolean;
  rewardsAccountExistsFlag?: boolean;
  inStoreEnrollmentFlag?: boolean;
  standaloneAccountFlag?: boolean;
  /** Only there when the customer has written a user name. */
  email?: string;
  /** Partly hidden. */
  phoneNumber?: string;
}

export interface AccountExistenceInfo extends AccountExistenceReply {
  /** A store has opened the online account, and the customer hasn't chosen a password yet. */
  isAutoCreatedOnlineAccountFlow: boolean;
}

export const mapAccountExistenceInformation = (reply: AccountExistenceReply): AccountExistenceInfo => ({
  ...reply,
  isAutoCreatedOnlineAccountFlow:
    !!reply.rewardsAccountExistsFlag &&
    !!reply.inStoreEnrollmentFlag &&
    !!reply.ecommerceAccountExistsFlag &&
    !reply.passwordExistsFlag &&
    !reply.standaloneAccountFlag,
});

/** Asks which kind of account there is for an e-mail address or a user name. */
export async function checkAccountExistenceInformation(question: {
  login: string;
  googleRecaptchaToken: string;
}): Promise<AccountExistenceInfo> {
  try {
    const url = URLBuilderRA.accountExistenceInformationUrl();
    return mapAccountExistenceInformation(await postQuery<AccountExistenceReply>(url, question));
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}
