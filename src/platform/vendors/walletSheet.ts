import { showAlert } from '../alert';

/**
 * Stands in for the sheet of a wallet whose SDK this build doesn't hold: nobody pays without having said so. Fails when
 * the customer leaves it. Taxes and shipping depend on an address that may only come from the wallet.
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
