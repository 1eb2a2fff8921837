import { findShelf } from './catalogue/categories';
import { allProducts } from './catalogue/products';
import { addDays, toLocalTime } from './days';
import { sum, toCents, toDollars } from './money';
import type { Deal, DealSlot, Product } from './types';
import { needsOf } from './vehicles/needs';
import { vehicles } from './vehicles/vehicles';

const on = (shelfName: string, isWanted: (product: Product) => boolean = () => true) => {
  const shelf = findShelf(shelfName);
  return allProducts().filter((product) => product.shelf === shelf && isWanted(product));
};

/** A slot of a deal. Its price is a share of the cheapest product's current price, so the deal always saves money. */
const slot = (id: string, quantity: number, products: Product[], share: number): DealSlot => {
  const cheapest = Math.min(...products.map(({ price, salePrice }) => toCents(salePrice ?? price)));
  return {
    id,
    quantity,
    skus: products.map(({ sku }) => sku),
    price: toDollars(Math.floor(cheapest * share)),
  };
};

type NewDeal = Pick<Deal, 'id' | 'name' | 'slots'> & { text: string };

const create = ({ id, name, slots, text }: NewDeal, expirationDay: string): Deal => {
  const price = toDollars(sum(slots.map((one) => one.quantity * toCents(one.price))));
  return {
    id,
    name,
    description: `$${price.toFixed(2)} ${text}`,
    slots,
    expirationDay,
  };
};

/** Both headlights take the same bulb, unlike the two wipers. */
const bulbDeals = (): NewDeal[] =>
  on('Headlight Bulbs', ({ title }) => title.startsWith('Lumenfox Long Life')).map((bulb) => ({
    id: `2${bulb.sku}`,
    name: 'Two Headlight Bulbs',
    text: 'for two Lumenfox Long Life headlight bulbs',
    slots: [slot('1', 2, [bulb], 0.8)],
  }));

/** Motor oil for the engines that the filter fits. */
const oilFor = (filter: Product) => {
  const vehicle = vehicles.find((one) => one.engine && needsOf(one).series?.includes(filter.fits!.value));
  const [grade] = needsOf(vehicle!).oil!;
  return on('Motor Oil', ({ fits, title }) => fits!.value === grade && title.endsWith('5 Quart')).slice(0, 3);
};

/** The first three oil filters for the same engines. */
const filtersLike = ({ fits }: Product) =>
  on('Oil Filters', (other) => other.fits!.value === fits!.value).slice(0, 3);

const oilChangeDeals = (): NewDeal[] =>
  on('Oil Filters', ({ title }) => title.startsWith('Purelane Extended Life')).map((filter) => ({
    id: `3${filter.sku}`,
    name: 'Oil Change Bundle',
    text: 'for an oil change: filter and motor oil of your choice, and a free fuel system cleaner',
    slots: [
      slot('1', 1, filtersLike(filter), 0.8),
      slot('2', 1, oilFor(filter), 0.85),
      slot('3', 1, on('Fuel System Cleaner').slice(0, 1), 0),
    ],
  }));

const floorJackDeal = (): NewDeal => ({
  id: '900000001',
  name: 'Floor Jack Bundle',
  text: 'for a floor jack with a work light',
  slots: [slot('1', 1, on('Floor Jacks').slice(0, 1), 0.9), slot('2', 1, on('Work Lights').slice(0, 1), 0.5)],
});

/** Sets of parts that cost less together, valid for three more weeks. */
export const createDeals = (now: Date): Deal[] => {
  const expirationDay = addDays(toLocalTime(now).day, 21);
  return [...bulbDeals(), ...oilChangeDeals(), floorJackDeal()].map((deal) => create(deal, expirationDay));
};
