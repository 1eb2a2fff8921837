import { getLittlePayToken } from '../../api/cardToken';
import { getBillWithoutWallet } from '../../api/ownAddress';
import { visitWallet } from '../../api/visitWallet';
import { getAnyCardInfoError } from '../../state/cards';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import type { PaymentRouteParams } from '../../state/checkoutRoutes';
import { askGoogle, askPayPal } from './askWallets';
import { refuse } from './refuse';
import { type Placement, usePlaceOrder } from './usePlaceOrder';

const CARD_ERROR_CODE = 7078;

export interface CardEntry {
  cardNumber: string;
  /** "MM/YY" */
  cardExpDate: string;
  cvv: string;
}

interface Purchase extends Placement, PaymentRouteParams {
  card: CardEntry;
}

/** Has the order paid in the way that the customer has chosen, and placed. Whoever calls makes sure that it runs once at a time. */
export function usePurchase({
  card,
  isOnlyBOPUS = false,
  expressPaymentType,
  payPalData,
  googlePayData,
  ...placement
}: Purchase) {
  const { method, checkout } = placement;
  const creditCardDetails = {
    number: card.cardNumber.replace(/\s/g, ''),
    cvv: card.cvv,
    expDate: card.cardExpDate.replace('/', '/20'),
  };
  const { commit, giveBill, settleDoubt, isPlaced } = usePlaceOrder({ ...placement, creditCardDetails });

  async function payByCard(order: CheckoutSummary) {
    const problem = getAnyCardInfoError(creditCardDetails);
    if (problem) return refuse(problem, CARD_ERROR_CODE);
    // Before the order is looked at once more: the processor may take its time, while another phone changes the order.
    const token = await getLittlePayToken(creditCardDetails.number, creditCardDetails.cvv);
    if (!token.isSuccess) return refuse(token.errorMessage);
    await commit(order, { paymentId: token.registrationId });
  }

  async function payByWallet(order: CheckoutSummary) {
    const answer = await (method === 'PAYPAL' ? askPayPal(order, isOnlyBOPUS) : askGoogle(order));
    if (!answer) return;
    const { payment, billing } = answer;
    // Else its addresses would stay for the next checkout, and for the next part that is sent.
    const before = { sthShippingAddress: order.sth?.shippingAddress, billingAddress: order.billing };
    visitWallet(before, { ...before, billingAddress: billing ?? order.billing });
    const isOpen = await commit(billing ? { ...order, billing } : order, payment);
    // The wallet's address is only for what the wallet pays: a card is refused with a bill to somebody else.
    if (billing && isOpen) await giveBill(order.billing);
  }

  /** With what a wallet has given in the cart. */
  async function payAsApproved(order: CheckoutSummary) {
    const isOpen = await commit(order, { isPayPalPayment: method === 'PAYPAL', payPalData, googlePayData });
    if (isOpen) await giveBill(await getBillWithoutWallet(order.billing));
  }

  async function completePurchase() {
    if (!checkout || !(await settleDoubt(checkout))) return;
    if (method === 'LOYALTY') await commit(checkout);
    else if (method === 'CREDIT_CARD') await payByCard(checkout);
    else if (method === expressPaymentType) await payAsApproved(checkout);
    else await payByWallet(checkout);
  }

  return { completePurchase, isPlaced };
}
