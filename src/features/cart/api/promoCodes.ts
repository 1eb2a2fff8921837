import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { postRequest } from '@/core/http/requests';
import { handleServiceError, type ServiceErrorInfo } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { changeCartAndVerify } from './changeCartAndVerify';

const fromPage = 'cartPage';

const hasDiscount = (promoCode: string) => {
  const { promotions = [], deals = [] } = getState().cart.fullCartData ?? {};
  const isWanted = ({ code }: { code: string }) => code.toUpperCase() === promoCode.trim().toUpperCase();
  return [...promotions, ...deals].some(isWanted);
};

export async function applyCoupon(promotionId: string): Promise<{ error?: ServiceErrorInfo }> {
  try {
    await changeCartAndVerify(
      () => postRequest(URLBuilderNew.applyCoupon(), { fromPage, promotionId }),
      () => hasDiscount(promotionId),
    );
    return {};
  } catch (error) {
    return { error: handleServiceError(error) };
  }
}

/** Resolves to whether the discount was removed. */
export async function removeCoupon(code: string, kind: 'PROMOTION' | 'COUPON'): Promise<boolean> {
  const body = kind === 'PROMOTION' ? { fromPage, promotionId: code } : { fromPage, couponId: code };
  try {
    await changeCartAndVerify(
      () => postRequest(URLBuilderNew.revokeCoupon(), body),
      () => !hasDiscount(code),
    );
    return true;
  } catch (error) {
    notifyAboutError(error);
    return false;
  }
}
