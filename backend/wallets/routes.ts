/*
 * Stands in for the payment SDKs on the device: each route has the name of an SDK call and returns
 * its result under "answer". The customer's details come from one shared owner, so both wallets
 * report the same person. Each payment gets its token from issueToken with the state of the back
 * end, which ties the wallets to the card processor.
 */
import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import { owner } from './owner';
import { issueToken } from '../cardProcessor/cards';

/**
 * The owner's address under the field names of Google Pay. It serves as both the billing and the
 * shipping address, so the two are always equal.
 */
const googleAddress = {
  name: `${owner.firstName} ${owner.lastName}`,
  address1: owner.street,
  address2: owner.extension,
  address3: '',
  locality: owner.city,
  administrativeArea: owner.state,
  countryCode: 'US',
  postalCode: owner.postalCode,
  phoneNumber: owner.phone,
};

/** The answers of the wallets' SDKs after the customer has agreed. A test can override them to refuse a payment. */
export const walletRoutes = new Hono<ServiceEnv>()
  .post('/ask/GooglePay/isReadyToPay', (c) => c.json({ answer: true }))
  .post('/ask/GooglePay/requestPayment', async (c) => {
    // The body has the arguments of the SDK call as a list, with the payment request first. The
    // cast checks nothing at run time, so the caller must send that shape.
    const { args } = (await c.req.json()) as { args: [{ shippingRequired: boolean }] };
    // The shipping address is present only if the request asked for one; spreading false adds no
    // field. The last digits given to issueToken match those in the card details, so the token and
    // the displayed card agree.
    return c.json({
      answer: {
        apiVersion: 2,
        apiVersionMinor: 0,
        email: owner.email,
        ...(args[0].shippingRequired && { shippingAddress: googleAddress }),
        paymentMethodData: {
          type: 'CARD',
          description: 'Visa •••• 1111',
          info: {
            cardNetwork: 'VISA',
            cardDetails: '1111',
            assuranceDetails: { accountVerified: true, cardHolderAuthenticated: true },
            billingAddress: googleAddress,
          },
          tokenizationData: {
            type: 'PAYMENT_GATEWAY',
            token: issueToken(c.var.state, { lastDigits: '1111' }),
          },
        },
      },
    });
  })
  .post('/ask/Braintree/isInBuild', (c) => c.json({ answer: true }))
  .post('/ask/Braintree/collectDeviceData', (c) => c.json({ answer: '{"correlation_id":"local-device"}' }))
  .post('/ask/Braintree/startOneTimePayment', (c) =>
    c.json({
      answer: {
        nonce: issueToken(c.var.state, {}),
        firstName: owner.firstName,
        lastName: owner.lastName,
        email: owner.email,
        phone: owner.phone,
        shippingAddress: {
          streetAddress: owner.street,
          extendedAddress: owner.extension,
          locality: owner.city,
          region: owner.state,
          postalCode: owner.postalCode,
        },
      },
    }),
  );
