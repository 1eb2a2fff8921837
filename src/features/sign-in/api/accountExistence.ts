import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { postQuery } from '@/core/http/requests';

interface AccountExistenceReply {
  passwordExistsFlag?: boolean;
  ecommerceAccountExistsFlag?: boolean;
  rewardsAccountExistsFlag?: boolean;
  inStoreEnrollmentFlag?: boolean;
  standaloneAccountFlag?: boolean;
  /** Present only when the customer has typed a user name. */
  email?: string;
  /** Partly masked. */
  phoneNumber?: string;
}

export interface AccountExistenceInfo extends AccountExistenceReply {
  /** The online account was created in a store, and the customer hasn't set a password yet. */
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

/** Asks the back end which accounts exist for an e-mail address or a user name. */
export async function checkAccountExistenceInformation(query: {
  login: string;
  googleRecaptchaToken: string;
}): Promise<AccountExistenceInfo> {
  try {
    const url = URLBuilderRA.accountExistenceInformationUrl();
    return mapAccountExistenceInformation(await postQuery<AccountExistenceReply>(url, query));
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}
