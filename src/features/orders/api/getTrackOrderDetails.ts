import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';

/** Looks an order up for anybody who knows its number and e-mail address. Never fails. */
export async function getTrackOrderDetails(
  email: string,
  orderId: string,
): Promise<object | { error: true }> {
  try {
    return await getRequest<object>(URLBuilderNew.getTrackOrderDetails(), {
      email_id: email,
      order_id: orderId,
    });
  } catch (error) {
    notifyAboutError(error);
    return { error: true };
  }
}
