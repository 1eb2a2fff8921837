import { showAlert } from '../alert';

/**
 * Stands in for the sheet of a wallet whose SDK this build doesn't hold: nobody pays without having said so. Fails when
 * the customer leaves it.
 */
export const askInWallet = (wallet: string, amount: string): Promise<void> =>
  new Promise((resolve, reject) => {
    showAlert(wallet, `Pay Kestrova $${amount}?`, [
      { text: 'Cancel', style: 'cancel', onPress: () => reject(new Error('The payment was canceled.')) },
      { text: 'Pay', onPress: resolve },
    ]);
  });
