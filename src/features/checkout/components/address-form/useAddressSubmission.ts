import { useEffect, useEffectEvent, useState } from 'react';
import { setAnalyticsError, trackEvent } from '@/analytics';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText } from '@/core/http/serviceErrors';
import { changeProfile } from '@/core/session/accountThunks';
import { dispatch } from '@/core/store/storeAccess';
import { showAlert } from '@/platform/alert';
import { verifyOrderAddress } from '../../api/addressApi';
import { updateOwnAddresses } from '../../api/orderAddresses';
import {
  type AddressVerificationInfo,
  type CheckoutAddress,
  isSameAddress,
  sanitizeAddressData,
  type SuggestedAddress,
} from '../../state/addresses';
import { AVSActionType } from '../../state/checkoutRecords';
import { type AddressPostOptions, useAddressPost } from './useAddressPost';

export interface SubmissionOptions extends AddressPostOptions {
  /** Where the order can also be changed otherwise: runs one change at a time. */
  changeOrder?: (change: () => Promise<void>) => Promise<void>;
  /** The order may have another address, whether or not the customer agrees with how it is written. */
  onSent?: () => Promise<void>;
  /** What the order has. */
  initialAddress?: CheckoutAddress;
  /** Whether the sheet around the form is open. */
  isOpen: boolean;
  saveToProfile: boolean;
  /** Whether the customer has typed anything: only then the end of the form is reported. */
  isStarted: () => boolean;
  isFocused: () => boolean;
  /** The order has the address, and `onSent` is done. */
  onSuccess: () => void;
  /** Another address than the one in the form was accepted, or all is to be typed anew. */
  onReplace: (values: CheckoutAddress) => void;
}

type OriginalAddress = Pick<SubmissionOptions, 'initialAddress' | 'updateBillingWithShipping'>;

interface Question {
  userAddress: CheckoutAddress;
  suggestedAddress?: SuggestedAddress | null;
  isUnchecked?: boolean;
}

/** Resolves to true once the customer and the shop agree on an address, or to what is to be asked. */
type Sending = () => Promise<boolean | Question>;

const toLines = ({ address1, city, state, postalCode }: SuggestedAddress) => [
  address1,
  `${city} ${state}`,
  postalCode,
];

function trackFormComplete(isBilling: boolean) {
  if (isBilling) trackEvent('billing_form_complete', { customLinkName: 'Billing Info Complete- Checkout' });
  else trackEvent('shipping_form_complete', { customLinkName: 'Shipping Form Complete- Checkout' });
}

/** Resolves to whether the account has the address now. Where it hasn't, the customer has learnt why. */
async function updateProfile(address: CheckoutAddress): Promise<boolean> {
  const { firstName, lastName, phoneNumber, email: _, ...home } = address;
  // The account keeps its own e-mail address: it's the login.
  const error = await dispatch(changeProfile({ info: { firstName, lastName, phoneNumber }, address: home }));
  if (!error) return true;
  const message = getErrorText(error);
  setAnalyticsError(message);
  showAlert('Error', message);
  return false;
}

/** Sends an address to the order, has it checked, and asks the customer where there is a doubt. */
export function useAddressSubmission(options: SubmissionOptions) {
  const { isBilling, onReplace } = options;
  const [runOne, isBusy] = useOneAtATime();
  const [question, setQuestion] = useState<Question>();
  /** What the order had, until the customer agrees with the new address. A bill that went there already stays. */
  const [former, setFormer] = useState<OriginalAddress>();
  const before = { ...options, ...former };
  const { actionType, restriction, post, handleAddressErrorResponse } = useAddressPost(before);

  function run(send: Sending) {
    const change = () =>
      runOne(async () => {
        const result = await send();
        await options.onSent?.();
        if (result === true) options.onSuccess();
        // Not before: an answer sends again, which has to wait for this.
        else if (result) setQuestion(result);
      });
    return options.changeOrder ? options.changeOrder(change) : change();
  }

  async function accept(address: CheckoutAddress) {
    setFormer(undefined);
    if (options.isStarted()) {
      trackFormComplete(isBilling);
      // What a wallet has filled in, and nobody has changed, is only for what the wallet pays.
      const isNew = !isSameAddress(address, before.initialAddress ?? {});
      if (isNew) await updateOwnAddresses(address, actionType);
    }
    return !options.saveToProfile || updateProfile(address);
  }

  async function resolveVerification(
    { addressFound, suggestedShippingAddress, error, isUnanswered }: AddressVerificationInfo,
    userAddress: CheckoutAddress,
  ): Promise<boolean | Question> {
    if (addressFound && !suggestedShippingAddress) return accept(userAddress);
    if (!error) return { userAddress, suggestedAddress: suggestedShippingAddress, isUnchecked: isUnanswered };
    await awaitAlert('Kestrova', error);
    return false;
  }

  async function handleAddressVerificationResponse(
    info: AddressVerificationInfo,
    userAddress: CheckoutAddress,
  ) {
    const result = await resolveVerification(info, userAddress);
    if (typeof result === 'object') setQuestion(result);
  }

  const postAndAccept = async (address: CheckoutAddress) => (await post(address)) && accept(address);

  const submit = (values: CheckoutAddress) =>
    run(async () => {
      const address = sanitizeAddressData(values);
      if (isBilling) return postAndAccept(address);
      const { initialAddress, updateBillingWithShipping } = options;
      setFormer((before) => before ?? { initialAddress, updateBillingWithShipping });
      if (!(await post(address)) || !options.isFocused()) return false;
      return resolveVerification(await verifyOrderAddress(address), address);
    });

  /** Nothing goes to an address that the customer turned down, or left without an answer. */
  const restoreAddress = useEffectEvent(() =>
    run(async () => {
      setFormer(undefined);
      if (former?.initialAddress) await post(sanitizeAddressData(former.initialAddress));
      return false;
    }),
  );
  const isAbandoned = !!former?.initialAddress && !options.isOpen && !isBusy && !question;
  useEffect(() => {
    if (isAbandoned) void restoreAddress();
  }, [isAbandoned]);

  function onAddressVerificationFinish(action: AVSActionType) {
    if (!question) return;
    const { userAddress, suggestedAddress } = question;
    if (action === AVSActionType.CLEAR)
      return onReplace({ ...userAddress, address1: '', address2: '', city: '', state: '', postalCode: '' });
    const isRecommended = action === AVSActionType.USE_RECOMMENDED && suggestedAddress;
    const address = isRecommended
      ? sanitizeAddressData({ ...userAddress, ...suggestedAddress })
      : userAddress;
    if (isRecommended) onReplace(address);
    void run(() => postAndAccept(address));
  }

  return {
    isBusy,
    restriction,
    submit,
    /** For what the cart has found out before the form was opened. */
    handleAddressErrorResponse,
    handleAddressVerificationResponse,
    verification: question && {
      userWrote: toLines(question.userAddress),
      isUnchecked: question.isUnchecked,
      suggestion: question.suggestedAddress && toLines(question.suggestedAddress),
      onAddressVerificationFinish,
      updateVisibility: () => setQuestion(undefined),
    },
  };
}
