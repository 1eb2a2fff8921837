/*
 * Types the events of the billing, shipping and payment steps, built mostly from the shared link,
 * failure and page fields.
 */
import type { Failure, Link, PageFields } from './eventData';

export interface CheckoutEvents {
  billing_form_start: Link;
  billing_form_complete: Link;
  shipping_form_start: Link;
  shipping_form_complete: Link;
  Error_Payment: Failure;
  complete_Purchase_failure: Link & Failure & { errorCode: string | number };
  /** Includes its own page fields. */
  completePurchaseCheckout: Link & PageFields;
}
