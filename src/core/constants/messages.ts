import { SUPPORT_PHONE_NUMBER_IN_LETTERS } from './retailer';

export const GENERIC_ERROR_MESSAGE = `Sorry, an unexpected error has occurred. For further assistance, please call at ${SUPPORT_PHONE_NUMBER_IN_LETTERS}`;

/** The general messages for a failure: in a banner, in a form, in an alert. */
export const REQUEST_FAILED = 'There was a problem with your request. Please try again later.';
export const SOMETHING_WENT_WRONG = 'Hmm... Something went wrong. Please try again later.';
export const TRY_AGAIN_LATER = 'Something went wrong, please try again later.';
/** Shown after the customer has closed a wallet without paying. */
export const CONTINUE_WITH_ANOTHER = 'Please continue with another payment method';
export const PAYPAL_ERROR_MESSAGE =
  "We're sorry, we're unable to complete your transaction with PayPal. Please review your order information or try another payment method.";

export const coreDepositDescription =
  'A "Core" is an item that has the ability to be rebuilt by the manufacturer using new replacement parts. Rebuilding these items helps to reduce product cost as well as aid in recycling efforts which helps the environment. When the old part is returned to Kestrova, we refund the core deposit to you.';
