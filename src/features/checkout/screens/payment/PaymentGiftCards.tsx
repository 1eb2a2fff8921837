/*
 * Links to the gift card screen and gives it the callbacks that add and remove a card. Both run
 * inside changeOrder and use changeBalances, which returns a text on failure. Adding hands that
 * text back to the gift card screen, while removing shows an alert from here.
 */
import { useNavigation } from '@react-navigation/native';
import { showAlert } from '@/platform/alert';
import { addGiftCard, deleteGiftCard } from '../../api/paymentAccounts';
import { DividedSection } from '../../components/DividedSection';
import { GiftCard } from '../../components/payment-options/GiftCard';
import type { CheckoutSummary, PaymentOptions } from '../../state/checkoutRecords';
import type { PaymentMethod } from '../../state/checkoutRoutes';
import { changeBalances } from './changeBalances';
import { CART_IS_EMPTY } from './useLoadWithRetry';
import type { useOpenOrder } from './useOpenOrder';

interface PaymentGiftCardsProps {
  checkout: CheckoutSummary;
  paymentOptions: PaymentOptions;
  method: PaymentMethod;
  order: ReturnType<typeof useOpenOrder>;
}

/** The link to the gift cards, if the order accepts them. */
export function PaymentGiftCards({ checkout, paymentOptions, method, order }: PaymentGiftCardsProps) {
  const navigation = useNavigation();
  const { giftCards } = checkout;
  // New cards need an order without pickup and without isSDD, and a method other than GOOGLEPAY. A
  // pickup order with one applied card still shows the link, because the check below needs both
  // conditions.
  const areAccepted =
    (paymentOptions.isGiftCardEnabled || paymentOptions.isMerchantCardEnabled) &&
    !checkout.bopus &&
    !checkout.isSDD &&
    method !== 'GOOGLEPAY';
  // A card that is already applied can always be removed.
  if (!areAccepted && giftCards.length === 0) return null;

  const openGiftCards = () =>
    navigation.navigate('AddNewGiftCard', {
      giftCards,
      maxAllowedCardCount: paymentOptions.giftCardsCount,
      onSubmit: async (card) => {
        // Starts as a failure, so the gift card screen gets an error unless the callback runs to
        // its end. Undefined means that the card was added.
        let failure: string | undefined = 'Something went wrong';
        await order.changeOrder(async () => {
          failure = await changeBalances(order, addGiftCard(card), 'Something went wrong');
        });
        return failure;
      },
      onRemove: (card) =>
        void order.changeOrder(async () => {
          const text = 'Gift Card has not been removed. Please try again.';
          const failure = await changeBalances(order, deleteGiftCard(card), text);
          // An empty cart keeps its own message, because trying again wouldn't help. Other
          // failures are replaced by the text about removing.
          if (failure) showAlert('Kestrova', failure === CART_IS_EMPTY ? failure : text);
        }),
    });

  return (
    <DividedSection top={false}>
      <GiftCard numberOfCardsAdded={giftCards.length} onPress={openGiftCards} />
    </DividedSection>
  );
}
