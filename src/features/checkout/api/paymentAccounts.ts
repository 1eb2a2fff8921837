import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { withQuery } from '@/core/endpoints/urlParts';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { deleteRequest, patchRequest } from '@/core/http/requests';
import { handleServiceError } from '@/core/http/serviceErrors';
import { changeCart } from '@/features/cart/api/cartRequests';
import type { OrderDetailsReply } from '@/features/cart/api/wire';
import type { CheckoutSummary, PaymentAccount } from '../state/checkoutRecords';
import type { GiftCardEntry } from '../state/checkoutRoutes';
import { mapCheckoutSummary } from './summaryMapper';

interface AccountAnswer {
  checkoutSummary?: CheckoutSummary;
  errorMessage?: string;
}

async function changeAccounts(request: Promise<OrderDetailsReply>): Promise<AccountAnswer> {
  try {
    return { checkoutSummary: mapCheckoutSummary(await changeCart(() => request)) };
  } catch (error) {
    notifyAboutFailure('getCheckoutSummary', error);
    return { errorMessage: handleServiceError(error).errorMessage };
  }
}

/** Also adds merchandise cards. */
export const addGiftCard = ({ cardNumber, pin, captcha }: GiftCardEntry) =>
  changeAccounts(
    patchRequest(URLBuilderNew.getPaymentOrderUrl(), {
      paymentMethod: 'GIFTCARD',
      pin,
      accountNumber: cardNumber,
      googleRecaptchaToken: captcha,
    }),
  );

const removeAccount = ({
  paymentMethod,
  paymentRefToken,
}: Pick<PaymentAccount, 'paymentMethod' | 'paymentRefToken'>) =>
  changeAccounts(
    deleteRequest(withQuery(URLBuilderNew.getPaymentOrderUrl(), { paymentMethod, paymentRefToken })),
  );

export const deleteGiftCard = removeAccount;

/** Pays as much as possible from the rewards balance. */
export const applyRewardsBalance = () =>
  changeAccounts(patchRequest(URLBuilderNew.getPaymentOrderUrl(), { paymentMethod: 'LOYALTYCARD' }));

export const removeRewardsBalance = (paymentRefToken: string) =>
  removeAccount({ paymentMethod: 'LOYALTYCARD', paymentRefToken });
