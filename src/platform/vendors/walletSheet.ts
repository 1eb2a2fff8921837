import { showAlert } from '../alert';

/**
 * Replaces the payment sheet of a wallet whose SDK isn't in this build, so that nobody pays without confirming it. Rejects
 * when the customer cancels. The amount is an estimate while the address is unknown, as taxes and shipping depend on it.
 */
export const confirmWalletPayment = (wallet: string, amount: string, isEstimate: boolean): Promise<void> =>
  new Promise((resolve, reject) => {
    const question = isEstimate
      ? `Pay Kestrova about $${amount}? You will see the final total before you place your order.`
      : `Pay Kestrova $${amount}?`;
    showAlert(wallet, question, [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new Error('The payment was canceled.')) },
      { text: 'Pay', onPress: resolve },
    ]);
  });
