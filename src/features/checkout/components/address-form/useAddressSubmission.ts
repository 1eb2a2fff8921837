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
  /** On the payment screen, runs one change of the order at a time. */
  changeOrder?: (change: () => Promise<void>) => Promise<void>;
  /** Called when the address was sent, even if the customer still has to confirm it. */
  onSent?: () => Promise<void>;
  /** The address that the order has now. */
  initialAddress?: CheckoutAddress;
  /** Whether the sheet around the form is open. */
  isOpen: boolean;
  saveToProfile: boolean;
  /** Whether the customer has typed anything. If not, the completed form isn't tracked. */
  isStarted: () => boolean;
  isFocused: () => boolean;
  /** Called when the order has the confirmed address and `onSent` is done. */
  onSuccess: () => void;
  /** Replaces the form's values by the recommended address, or empties the address fields. */
  onReplace: (values: CheckoutAddress) => void;
}

type OriginalAddress = Pick<SubmissionOptions, 'initialAddress' | 'updateBillingWithShipping'>;

interface Question {
  userAddress: CheckoutAddress;
  suggestedAddress?: SuggestedAddress | null;
  isUnchecked?: boolean;
}

/**
 * Resolves to true if the address is accepted, to false if not, or to a question that the customer has to answer first.
 */
type SendAddress = () => Promise<boolean | Question>;

const toLines = ({ address1, city, state, postalCode }: SuggestedAddress) => [
  address1,
  `${city} ${state}`,
  postalCode,
];

function trackFormComplete(isBilling: boolean) {
  if (isBilling) trackEvent('billing_form_complete', { customLinkName: 'Billing Info Complete- Checkout' });
  else trackEvent('shipping_form_complete', { customLinkName: 'Shipping Form Complete- Checkout' });
}

/** Resolves to whether the address was saved. If not, the customer has seen the error. */
async function updateProfile(address: CheckoutAddress): Promise<boolean> {
  const { firstName, lastName, phoneNumber, email: _, ...home } = address;
  // The account's email isn't changed, because it is the login.
  const error = await dispatch(changeProfile({ info: { firstName, lastName, phoneNumber }, address: home }));
  if (!error) return true;
  const message = getErrorText(error);
  setAnalyticsError(message);
  showAlert('Error', message);
  return false;
}

/** Sends an address to the order and verifies it. In case of doubt, the customer is asked. */
export function useAddressSubmission(options: SubmissionOptions) {
  const { isBilling, onReplace } = options;
  const [runOne, isBusy] = useOneAtATime();
  const [question, setQuestion] = useState<Question>();
  /**
   * The values before the submission, until the customer confirms the new address. `options` changes with the order
   * meanwhile.
   */
  const [original, setOriginal] = useState<OriginalAddress>();
  const current = { ...options, ...original };
  const { actionType, restriction, post, handleAddressErrorResponse } = useAddressPost(current);

  function run(send: SendAddress) {
    const change = () =>
      runOne(async () => {
        const result = await send();
        await options.onSent?.();
        if (result === true) options.onSuccess();
        // The question comes last, because its answer starts another run, which `runOne` ignores while this one lasts.
        else if (result) setQuestion(result);
      });
    return options.changeOrder ? options.changeOrder(change) : change();
  }

  async function accept(address: CheckoutAddress) {
    setOriginal(undefined);
    if (options.isStarted()) {
      trackFormComplete(isBilling);
      // An unchanged address may come from a wallet, so it isn't saved as the customer's own.
      const isNew = !isSameAddress(address, current.initialAddress ?? {});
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
      setOriginal((current) => current ?? { initialAddress, updateBillingWithShipping });
      if (!(await post(address)) || !options.isFocused()) return false;
      return resolveVerification(await verifyOrderAddress(address), address);
    });

  /** Runs when the customer closes the form without confirming the new address. The order must not go there. */
  const restoreAddress = useEffectEvent(() =>
    run(async () => {
      setOriginal(undefined);
      if (original?.initialAddress) await post(sanitizeAddressData(original.initialAddress));
      return false;
    }),
  );
  const isAbandoned = !!original?.initialAddress && !options.isOpen && !isBusy && !question;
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
    /** For results that the cart had before the form was opened. */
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
