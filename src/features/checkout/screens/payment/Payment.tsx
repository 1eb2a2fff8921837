import { useNavigation } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { ScreenWithSheets } from '@/components/kv-mobile-components/bottom-sheet/ScreenWithSheets';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { getCustomerLookupEnabled } from '@/core/configuration/globalConfig';
import { fetchUserRewards } from '@/core/session/sessionApi';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import {
  addGiftCard,
  applyRewardsBalance,
  deleteGiftCard,
  getCheckoutSummary,
  removeRewardsBalance,
} from '@/features/checkout/api';
import { DividedSection } from '@/features/checkout/components/DividedSection';
import { DeliveryAddressCard } from '@/features/checkout/components/order-blocks/DeliveryAddressCard';
import { OrderSummary } from '@/features/checkout/components/OrderSummary';
import { CreditCard } from '@/features/checkout/components/payment-options/CreditCard';
import { GiftCard } from '@/features/checkout/components/payment-options/GiftCard';
import { RewardsSection } from '@/features/checkout/components/rewards/RewardsSection';
import { RewardsV2 } from '@/features/checkout/components/rewards/RewardsV2';
import { ExpressPayments } from '@/features/checkout/state/checkoutRecords';
import type { CheckoutRoutes } from '@/features/checkout/state/checkoutRoutes';
import type { PaymentMethod } from '@/features/checkout/state/paymentRoutes';
import { showAlert } from '@/platform/alert';
import { useBackListener } from '@/platform/back';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { CheckoutHeader } from '../CheckoutHeader';
import { CompletePurchase } from './CompletePurchase';
import { DeliverySection } from './DeliverySection';
import { OrderSheets, type OrderSheetsHandle } from './OrderSheets';
import { PaymentMethods } from './PaymentMethods';
import { PickupSection } from './PickupSection';
import { useCardEntry } from './useCardEntry';
import { useOrder } from './useOrder';
import { usePurchase } from './usePurchase';
import { useRewardsEntry } from './useRewardsEntry';

/** The last step of a checkout: all that is to be bought, and how it is paid. */
export function Payment({ route, navigation }: StackScreenProps<CheckoutRoutes, 'PaymentScreen'>) {
  const { isOnlyBOPUS = false, expressPaymentType, googlePayData, payPalData } = route.params ?? {};
  const isExpressGooglePay = expressPaymentType === ExpressPayments.GooglePay;
  const sheets = useRef<OrderSheetsHandle>(null);
  const [panelHeight, setPanelHeight] = useState(0);
  const [sddTextUpdateSelection, setSddTextUpdateSelection] = useState(false);
  const { navigate } = useNavigation();
  const order = useOrder({ isOnlyBOPUS, isExpressGooglePay });
  const { checkout, setCheckout, paymentOptions, shippingError, isBusy, changeOrder } = order;
  const entry = useCardEntry();
  const rewards = useRewardsEntry();
  const [chosenMethod, setChosenMethod] = useState<PaymentMethod>(expressPaymentType ?? 'CREDIT_CARD');
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  const isLookupEnabled = useAppSelector(getCustomerLookupEnabled);
  const { showSnackbar } = useOrvexSnackbar();
  const isPaidByBalances =
    checkout?.summary.total === 0 && (!!checkout.loyaltyCard || checkout.giftCards.length > 0);
  const method = isPaidByBalances ? 'LOYALTY' : chosenMethod;

  const { completePurchase, isPayPalApproved, isPlaced } = usePurchase({
    isOnlyBOPUS,
    expressPaymentType,
    googlePayData,
    payPalData,
    checkout,
    setCheckout,
    method,
    card: entry.card,
    rewardsId: rewards.rewardsId,
    rewardsLinkingId: rewards.rewardsLinkingId,
    sddTextUpdateSelection,
  });
  useBackListener(() => true, isBusy && navigation.isFocused());
  useEffect(() => {
    if (isSignedIn) void fetchUserRewards();
  }, [isSignedIn]);

  if (!checkout || !paymentOptions) return <Loading isLoading testID="payment-loading" />;

  /** Takes over what gift cards and rewards have made of the order, or answers why they couldn't. */
  async function changeBalances(
    request: ReturnType<typeof deleteGiftCard>,
    fallback: string,
  ): Promise<string | undefined> {
    const { checkoutSummary, errorMessage } = await request;
    // Where only the answer was lost, the order tells that it was done.
    const current = checkoutSummary ?? (await getCheckoutSummary()).checkoutSummary;
    if (current) setCheckout(current);
    const isDone = !!checkoutSummary || (!!current && current.summary.total !== checkout?.summary.total);
    return isDone ? undefined : errorMessage || fallback;
  }
  const changeRewards = (request: () => ReturnType<typeof deleteGiftCard>, text: string) =>
    changeOrder(async () => {
      const failure = await changeBalances(request(), 'There was an error applying your rewards balance');
      if (!failure) return showSnackbar({ text });
      showAlert('Kestrova', failure);
      // They may have been spent elsewhere.
      void fetchUserRewards();
    });

  const openGiftCards = () =>
    navigate('AddNewGiftCard', {
      giftCards: checkout.giftCards,
      maxAllowedCardCount: Number(paymentOptions.giftCardsCount),
      onSubmit: async (card) => {
        let failure: string | undefined = 'Something went wrong';
        await changeOrder(async () => {
          failure = await changeBalances(addGiftCard(card), 'Something went wrong');
        });
        return failure;
      },
      onRemove: (card) =>
        void changeOrder(async () => {
          const text = 'Gift Card has not been removed. Please try again.';
          const failure = await changeBalances(deleteGiftCard(card), text);
          if (failure) showAlert('Kestrova', text);
        }),
    });

  const isCardMissing = method === 'CREDIT_CARD' && !entry.isComplete;
  const takesGiftCards =
    (paymentOptions.isGiftCardEnabled || paymentOptions.isMerchantCardEnabled) &&
    !checkout.bopus &&
    !checkout.isSDD &&
    method !== 'GOOGLEPAY';

  return (
    <ScreenWithSheets sheets={<OrderSheets ref={sheets} checkout={checkout} order={order} />}>
      <View style={styles.screen}>
        <CheckoutHeader
          navigation={navigation}
          route={route}
          options={{ title: 'Payment & Review' }}
          isBusy={isBusy || isPlaced}
        />
        <KeyboardAwareScrollView
          keyboardShouldPersistTaps="handled"
          bottomOffset={panelHeight + 16}
          contentContainerStyle={{ paddingBottom: panelHeight }}
        >
          {checkout.sth && (
            <DividedSection top={false}>
              <DeliverySection
                sth={checkout.sth}
                shippingOptions={order.shippingOptions}
                shippingError={shippingError}
                isSameDayLost={order.isSameDayLost}
                isExpressGooglePay={isExpressGooglePay}
                onChangeAddress={() => sheets.current?.openShippingAddress()}
                onChangeDelivery={() => sheets.current?.openDeliveryOptions()}
                sddTextUpdateSelection={sddTextUpdateSelection}
                setSddTextUpdateSelection={setSddTextUpdateSelection}
              />
            </DividedSection>
          )}
          {checkout.bopus && (
            <DividedSection top={false}>
              <PickupSection
                bopus={checkout.bopus}
                onShowInstructions={(index) => sheets.current?.openPickupInstructions(index)}
              />
            </DividedSection>
          )}
          {method !== 'GOOGLEPAY' &&
            (isLookupEnabled && !isSignedIn && !rewards.account?.rewardsId ? (
              <RewardsV2
                rewardsId={rewards.rewardsId}
                rewardsLinkingId={rewards.rewardsLinkingId}
                onChange={rewards.enter}
              />
            ) : (
              <DividedSection top={false}>
                <RewardsSection
                  checkoutDetails={checkout}
                  userRewardsId={rewards.rewardsId}
                  rewardBalance={rewards.account?.rewardBalance}
                  onBottomSheetOpen={(name) => rewards.openSheet(name, checkout)}
                  onApplyRewards={() => void changeRewards(applyRewardsBalance, 'Rewards has been applied')}
                  onRemoveRewards={() =>
                    void changeRewards(
                      () => removeRewardsBalance(checkout.loyaltyCard?.paymentRefToken ?? ''),
                      'Rewards has been removed',
                    )
                  }
                />
              </DividedSection>
            ))}
          <DividedSection top={false}>
            <PaymentMethods
              checkout={checkout}
              paymentOptions={paymentOptions}
              method={method}
              onSelect={setChosenMethod}
              expressPaymentType={expressPaymentType}
              cardLabel={googlePayData?.cardLabel}
            >
              {paymentOptions.availableCards.length > 0 && !isPayPalApproved && (
                <CreditCard
                  {...entry.inputProps}
                  availableCards={paymentOptions.availableCards}
                  isSelected={method === 'CREDIT_CARD'}
                  disabled={method === 'LOYALTY'}
                  onSelect={() => setChosenMethod('CREDIT_CARD')}
                >
                  <DeliveryAddressCard
                    addressType="billing"
                    address={checkout.billing}
                    changeButtonText="Edit billing"
                    onChangePress={() => sheets.current?.openBillingAddress()}
                  />
                </CreditCard>
              )}
            </PaymentMethods>
          </DividedSection>
          {/* A card that pays already can always be taken back. */}
          {(takesGiftCards || checkout.giftCards.length > 0) && (
            <DividedSection top={false}>
              <GiftCard numberOfCardsAdded={checkout.giftCards.length} onPress={openGiftCards} />
            </DividedSection>
          )}
          <OrderSummary orderSummary={checkout.summary} style={styles.summary} />
        </KeyboardAwareScrollView>
        <CompletePurchase
          totalPrice={checkout.summary.total}
          selectedPaymentMethod={method}
          isProcessing={isBusy || isPlaced}
          isExpressGPay={isExpressGooglePay}
          disabled={!!shippingError || isCardMissing}
          errorMessage={isCardMissing && !shippingError ? 'Please enter payment to submit your order' : ''}
          handleCompletePurchasePush={() => void changeOrder(completePurchase)}
          onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
        />
        <Loading isLoading={isBusy || isPlaced} />
      </View>
    </ScreenWithSheets>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  summary: { padding: 16 },
});
