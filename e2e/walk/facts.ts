import type { Locator, Page } from '@playwright/test';
import { countItems } from '../../backend/cart/changeCart';
import { checkoutOf } from '../../backend/cart/checkout';
import { payWithBalances } from '../../backend/cart/payments';
import { priceCart } from '../../backend/cart/priceCart';
import { findProduct } from '../../backend/world/catalogue/products';
import { deliveryTypes } from '../../backend/world/deliveryTypes';
import { rewardsStanding } from '../../backend/world/rewards';
import type { Address, Belongings, CartLine, Customer, Order, World } from '../../backend/world/types';
import { usable } from './steps';

interface OrderFacts {
  total: string;
  /** The street that it is sent to. */
  parcel: string;
  /** The store where it is picked up. */
  pickup: string;
  parts: string;
}

/** What both a screen and the back end can tell, in the same words. */
export interface Facts extends OrderFacts {
  badge: string;
  lines: string;
  subtotal: string;
  saved: string;
  store: string;
  balance: string;
}

const list = (texts: string[]) => texts.toSorted().join('; ');

/** What the customer reads on the payment page. */
async function readPayment(page: Page): Promise<Partial<Facts>> {
  const text = async (id: string) => (await usable(page.getByTestId(id)).allTextContents())[0] ?? '';
  const prices = await names(page.getByRole('img', { name: / dollars / }));
  return {
    total: prices.at(-1)?.replace(/ dollars (\d+) cents/, '.$1'),
    parcel: await text('STH-delivery-address-address-row'),
    pickup: await text('BOPUS-delivery-address-address-row'),
    parts: list(await names(page.getByRole('img', { name: / quantity \d+$/ }))),
  };
}

async function readCart(page: Page): Promise<Partial<Facts>> {
  const lines = await usable(page.getByTestId('cart-line')).evaluateAll((all) =>
    all.map(
      (line) =>
        `${line.querySelector('a, [role=link]')?.textContent} quantity ${line.querySelector('input')?.value}`,
    ),
  );
  const [store] = await usable(page.getByRole('link', { name: /^\d+ / })).allTextContents();
  const [saved] = await names(page.getByRole('tab', { name: /^Saved for later/ }));
  return {
    lines: list(lines),
    subtotal: (await page.getByTestId('cart-subtotal').allTextContents())[0],
    saved: /\d+/.exec(saved ?? '')?.[0],
    store: store?.replace('Store: ', ''),
  };
}

const names = (target: Locator) =>
  usable(target).evaluateAll((all) => all.map((one) => one.getAttribute('aria-label') ?? ''));

/** Missing is what this screen doesn't tell. */
export async function readScreen(page: Page): Promise<Partial<Facts>> {
  const [badge] = await names(page.getByRole('button', { name: /^Cart, \d+ item/ }));
  const [welcome] = await names(page.getByRole('button', { name: /^Welcome .* Balance is/ }));
  return {
    badge: /\d+/.exec(badge ?? '')?.[0],
    balance: /[\d.]+$/.exec(welcome ?? '')?.[0],
    ...((await usable(page.getByTestId('cart-subtotal')).count()) > 0 && (await readCart(page))),
    ...((await usable(page.getByRole('button', { name: 'Change Billing Address' })).count()) > 0 &&
      (await readPayment(page))),
  };
}

const describeOrder = (
  lines: CartLine[],
  total: number,
  world: World,
  storeNumber?: string,
  address?: Address,
): OrderFacts => {
  const isPickedUp = ({ fulfillmentTypeId }: CartLine) => fulfillmentTypeId === deliveryTypes.pickup;
  const store = world.stores.find((one) => one.storeNumber === storeNumber);
  return {
    total: total.toFixed(2),
    parcel: lines.every(isPickedUp) ? '' : [address?.address1, address?.address2].filter(Boolean).join(' '),
    pickup: (lines.some(isPickedUp) && store?.address1) || '',
    parts: list(lines.map(({ sku, quantity }) => `${findProduct(sku)!.title} quantity ${quantity}`)),
  };
};

/** The same as the back end has it. */
export function readBooks(belongings: Belongings, world: World, customer?: Customer): Facts {
  const { cart, savedItems, storeNumber } = belongings;
  const priced = priceCart(belongings, world);
  const checkout = checkoutOf(belongings, world);
  const { left } = payWithBalances(priced, checkout, world, customer?.rewards);
  const order = describeOrder(cart, left, world, storeNumber, checkout.shippingAddress);
  return {
    ...order,
    lines: order.parts,
    subtotal: `$${priced.price.itemTotalPrice.toFixed(2)}`,
    badge: String(countItems(belongings)),
    saved: String(savedItems.length),
    store: world.stores.find((one) => one.storeNumber === storeNumber)?.address1 ?? '',
    balance: customer?.rewards ? rewardsStanding(customer.rewards).balance.toFixed(2) : '',
  };
}

/** What was placed by one press. Gift cards and rewards are no part of the total that the customer sees. */
export function describePurchase(orders: Order[], world: World): OrderFacts {
  const payments = orders.flatMap((order) => order.payments);
  const paid = payments.filter(({ method }) => !/GIFT|MERCH|LOYALTY/.test(method));
  const lines = orders.flatMap(({ shipments }) => shipments.flatMap((shipment) => shipment.lines));
  const total = paid.reduce((sum, { amount }) => sum + amount, 0);
  const storeNumber = orders.find((order) => order.storeNumber)?.storeNumber;
  const address = orders.find((order) => order.shippingAddress)?.shippingAddress;
  return describeOrder(lines, total, world, storeNumber, address);
}

export const findDifferences = <Some extends Partial<Facts>>(shown: Partial<Facts>, held: Some) =>
  (Object.keys(held) as (keyof Some & keyof Facts)[])
    .filter((name) => shown[name] !== undefined && shown[name] !== held[name])
    .map((name) => `${name}: shown “${shown[name]}”, held “${held[name]}”`);
