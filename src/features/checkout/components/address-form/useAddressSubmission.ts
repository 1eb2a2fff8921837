import { useEffect, useEffectEvent, useState } from 'react';
import { setAnalyticsError, trackEvent } from '@/analytics';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText } from '@/core/http/serviceErrors';
import { changeProfile } from '@/core/session/accountThunks';
import { dispatch } from '@/core/store/storeAccess';
import { postAddress, verifyOrderAddress } from '@/features/checkout/api';
import type {
  AddressVerificationInfo,
  SaveAddressResponse,
  SuggestedAddress,
} from '@/features/checkout/state/addressRecords';
import { AVSActionType, type CheckoutAddress } from '@/features/checkout/state/checkoutRecords';
import { type AddressValues, sanitizeAddressData } from '@/features/checkout/state/sanitizeAddressData';
import { showAlert } from '@/platform/alert';

export interface SubmissionOptions {
  /** Where the order can also be changed otherwise: runs one change at a time. */
  changeOrder?: (change: () => Promise<void>) => Promise<void>;
  /** The order may have another address, whether or not the customer agrees with how it is written. */
  onSent?: () => Promise<void>;
  /** What the order has. */
  initialAddress?: CheckoutAddress;
  /** Whether the sheet around the form is open. */
  isOpen: boolean;
  isBilling: boolean;
  updateBillingWithShipping: boolean;
  saveToProfile: boolean;
  /** Whether the customer has typed anything: only then the end of the form is reported. */
  isStarted: () => boolean;
  isFocused: () => boolean;
  onSuccess: () => void;
  /** Another address than the one in the form was accepted, or all is to be typed anew. */
  onReplace: (values: AddressValues) => void;
}

interface Question {
  userAddress: AddressValues;
  suggestedAddress?: SuggestedAddress | null;
  isUnchecked?: boolean;
}

const toLines = ({ address1, city, state, postalCode }: SuggestedAddress) => [
  address1,
  `${city} ${state}`,
  postalCode,
];

function reportEnd(isBilling: boolean) {
  if (isBilling) trackEvent('billing_form_complete', { customLinkName: 'Billing Info Complete- Checkout' });
  else trackEvent('shipping_form_complete', { customLinkName: 'Shipping Form Complete- Checkout' });
}

/** Resolves to whether the account has the address now. Where it hasn't, the customer has learnt why. */
async function updateProfile(address: AddressValues): Promise<boolean> {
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
  const { isBilling, onSuccess, onReplace } = options;
  const [runOne] = useOneAtATime();
  const [isBusy, setIsBusy] = useState(false);
  const [restriction, setRestriction] = useState('');
  const [question, setQuestion] = useState<Question>();
  /** What the order had, until the customer agrees with the new address. */
  const [formerAddress, setFormerAddress] = useState<CheckoutAddress>();

  const run = (action: () => Promise<void>) =>
    (options.changeOrder ?? runOne)(async () => {
      setIsBusy(true);
      await action()
        .then(options.onSent)
        .finally(() => setIsBusy(false));
    });

  const post = (address: AddressValues) => {
    const shippingAction = options.updateBillingWithShipping ? 'shippingBilling' : 'shipping';
    return postAddress(address, isBilling ? 'billing' : shippingAction);
  };

  function handleAddressErrorResponse(failure: SaveAddressResponse) {
    const { shippingRestriction, shippingRestrictionMessage, errorDetails } = failure;
    if (!isBilling && shippingRestriction && shippingRestrictionMessage)
      return setRestriction(shippingRestrictionMessage);
    const issues =
      errorDetails?.length && `We found following issues with form: \n ${errorDetails.join('\n')}`;
    showAlert('Kestrova', issues || 'Something went wrong, please try again later');
  }

  async function accept(address: AddressValues) {
    setFormerAddress(undefined);
    if (options.isStarted()) reportEnd(isBilling);
    if (!options.saveToProfile || (await updateProfile(address))) onSuccess();
  }

  async function handleAddressVerificationResponse(
    { addressFound, suggestedShippingAddress, error, isUnanswered }: AddressVerificationInfo,
    userAddress: AddressValues,
  ) {
    if (addressFound && !suggestedShippingAddress) return accept(userAddress);
    if (error) await awaitAlert('Kestrova', error);
    else setQuestion({ userAddress, suggestedAddress: suggestedShippingAddress, isUnchecked: isUnanswered });
  }

  async function postAndAccept(address: AddressValues) {
    const answer = await post(address);
    if (answer.isValid) await accept(address);
    else handleAddressErrorResponse(answer);
  }

  const submit = (values: AddressValues) =>
    run(async () => {
      setRestriction('');
      const address = sanitizeAddressData(values);
      if (isBilling) return postAndAccept(address);
      setFormerAddress((former) => former ?? options.initialAddress);
      const answer = await post(address);
      if (!answer.isValid) return handleAddressErrorResponse(answer);
      if (!options.isFocused()) return;
      await handleAddressVerificationResponse(await verifyOrderAddress(address), address);
    });

  /** Nothing goes to an address that the customer turned down, or left without an answer. */
  const restoreAddress = useEffectEvent(() =>
    run(async () => {
      if (!formerAddress) return;
      setFormerAddress(undefined);
      setRestriction('');
      const answer = await post(sanitizeAddressData(formerAddress));
      if (!answer.isValid) handleAddressErrorResponse(answer);
    }),
  );
  const isAbandoned = !!formerAddress && !options.isOpen && !isBusy && !question;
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
