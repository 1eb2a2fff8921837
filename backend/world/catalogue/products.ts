/*
 * Builds the whole catalogue in memory and finds products in it by SKU or barcode number. The
 * needs of the known vehicles are collected first, then each shelf is multiplied out into lines,
 * positions, sizes and needed values, and the products from the table follow. SKUs, prices and
 * offers are drawn from seeds made of a product's own attributes, so changing the text of a seed
 * changes the catalogue. The list and the SKU index are created at their first use and then kept.
 */
import { seededRandom, seededNumber } from '../seededRandom';
import type { Product } from '../types';
import { generations } from '../vehicles/vehicles';
import { needsOf, type Need } from '../vehicles/needs';
import { brandOf } from './brands';
import { findShelf, shelves, toPath, type Shelf } from './categories';
import { numberedProducts } from './numberedProducts';
import type { PartType } from './partType';

/** How titles name the vehicles' needs. The other needs mean nothing to customers. */
const labels: Partial<Record<Need, (value: string) => string>> = {
  oil: (grade) => grade,
  battery: (group) => `Group Size ${group}`,
  wiper: (inches) => `${inches} in.`,
  bulb: (type) => type,
  size: (body) =>
    `for ${body === 'SUV' ? 'Large SUV' : body.replace(/^./, (letter) => letter.toUpperCase())}`,
};

/** All values that vehicles need, and whether a popular model needs them. */
const readNeeds = () => {
  const values = new Map<Need, Map<string, boolean>>();
  for (const generation of generations)
    for (const engine of generation.engines) {
      const vehicle = {
        catalogVehicleId: '',
        make: '',
        model: '',
        year: generation.from,
        engine,
        generation,
      };
      for (const [need, neededValues] of Object.entries(needsOf(vehicle)) as [Need, string[]][]) {
        const valuesOfNeed = values.get(need) ?? new Map<string, boolean>();
        values.set(need, valuesOfNeed);
        // A value that several engines need is stored once, so its products aren't created twice.
        // Once a popular model needs it, it stays popular, whichever generation comes later.
        for (const value of neededValues)
          valuesOfNeed.set(value, valuesOfNeed.get(value) || generation.model.popular);
      }
    }
  return values;
};

/**
 * Prices end just below a half or whole dollar: 7.30 becomes 7.49, and 43.20 becomes 42.99.
 */
const toPrice = (amount: number) => (amount < 10 ? Math.round(amount * 2) / 2 : Math.round(amount)) - 0.01;

const lifetime = 999;
/**
 * A warranty of 0 months in the part type counts as given. Otherwise, with four lines, rank 0 gets
 * the lifetime value, rank 1 gets 24 and ranks 2 and 3 get 12.
 */
const warrantyOf = ({ warrantyMonths, lines }: PartType, rank: number, shelf: Shelf) => {
  if (warrantyMonths !== undefined) return warrantyMonths;
  if (shelf.path.startsWith('/chemicals')) return 0;
  if (shelf.path.startsWith('/tools')) return lifetime;
  return rank === 0 ? lifetime : rank < lines.length / 2 ? 24 : 12;
};

const initials = (words: string) => words.replace(/[^A-Z]/g, '');

/** The start of a part number: "GS" for Granite Stop, "PU" for Purelane. */
const brandCode = (brand: string) =>
  brand.includes(' ') ? initials(brand) : brand.slice(0, 2).toUpperCase();

// Cached, because thousands of products share a few hundred titles.
const titlePaths = new Map<string, string>();
const titlePath = (title: string) => {
  const path = titlePaths.get(title) ?? toPath(title);
  titlePaths.set(title, path);
  return path;
};

interface Variant {
  shelf: Shelf;
  line: string;
  rank: number;
  position?: string;
  size?: string;
  value?: string;
}

/** The fields that all products share, both generated ones and those from the table. */
const describe = (sku: string, title: string, shelf: Shelf, price: number) => {
  // One number decides all three offers, so a product has at most one of them. At 0.05, a price of
  // 39.99 is multiplied by 0.8 and goes on sale for 31.99.
  const random = seededRandom(`${sku} offer`);
  return {
    sku,
    productId: `1${sku}`,
    title,
    brand: brandOf(title).name,
    shelf,
    path: `${shelf.path}/p/${titlePath(title)}/${sku}_0_0`,
    price,
    salePrice: random < 0.1 ? toPrice(price * (0.75 + random)) : undefined,
    core: shelf.partType.core ?? 0,
    isBestSeller: random > 0.95,
    bonusReward: random > 0.91 && random < 0.95 ? 5 : 0,
    age: seededRandom(`${sku} age`) * 6,
  };
};

const createProduct = ({ shelf, line, rank, position, size, value }: Variant): Product => {
  const { partType } = shelf;
  const { name, fits, lines, sizes } = partType;
  // "Switches" would become "Switch", but "Batteries" would lose only its "s", so such names need
  // `singular`.
  const singular = partType.singular ?? name.replace(/(?<=ch)es$|s$/, '');
  const label = value && fits && labels[fits]?.(value);
  // The line must stay first and the size last, because the deals pick products by how their
  // titles start and end.
  const title = [`${line} ${singular}`, label, position, size].filter(Boolean).join(', ');

  // The seed names everything that tells two variants apart. Eight digits without a leading zero
  // keep these SKUs distinct from the shorter ones in the table.
  const sku = String(
    seededNumber(`${shelf.id} ${line} ${value} ${position} ${size}`, 10_000_000, 99_999_999),
  );
  // Three lines get the factors 1.25, 0.95 and 0.65. A single line gets 1, which avoids a division
  // by zero.
  const grade = lines.length > 1 ? 1.25 - (0.6 * rank) / (lines.length - 1) : 1;
  const price = toPrice(
    partType.price *
      grade *
      (size ? sizes![size]! : 1) *
      (value ? 0.8 + seededRandom(`${name} ${value}`) * 0.5 : 1),
  );
  // The position isn't part of the seed, so front and rear parts share the digits and differ in
  // the initials at the end.
  const partNumber = seededNumber(`${line} ${name} ${value} ${size}`, 10_000, 999_999);
  return {
    ...describe(sku, title, shelf, price),
    partNumber: `${brandCode(brandOf(line).name)}${partNumber}${initials(position ?? '')}`,
    position,
    fits: fits && value ? { need: fits, value } : undefined,
    warrantyMonths: warrantyOf(partType, rank, shelf),
  };
};

const createNumberedProducts = () =>
  numberedProducts.map(({ sku, shelfName, title, price }): Product => {
    const shelf = findShelf(shelfName)!;
    return {
      ...describe(sku, title, shelf, price),
      partNumber: `${brandCode(brandOf(title).name)}${sku}`,
      warrantyMonths: warrantyOf(shelf.partType, 0, shelf),
    };
  });

const createProducts = () => {
  const allNeeds = readNeeds();
  const generatedProducts = shelves.flatMap((shelf) => {
    const { fits, lines, positions = [undefined], sizes } = shelf.partType;
    // Parts that fit any vehicle get one undefined value that counts as popular, so all their
    // lines exist.
    const values: [string | undefined, boolean][] = fits ? [...allNeeds.get(fits)!] : [[undefined, true]];
    return values.flatMap(([value, isPopular]) =>
      // For unpopular models, only the better half of the lines exists.
      lines
        .slice(0, isPopular ? undefined : Math.ceil(lines.length / 2))
        .flatMap((line, rank) =>
          positions.flatMap((position) =>
            (sizes ? Object.keys(sizes) : [undefined]).map((size) =>
              createProduct({ shelf, line, rank, position, size, value }),
            ),
          ),
        ),
    );
  });
  return [...generatedProducts, ...createNumberedProducts()];
};

let cachedProducts: readonly Product[] | undefined;

/** The whole catalogue, created at the first call. */
export const allProducts = () => (cachedProducts ??= createProducts());

let bySku: Map<string, Product> | undefined;

export const findProduct = (sku: string) => {
  bySku ??= new Map(allProducts().map((product) => [product.sku, product]));
  return bySku.get(sku);
};

const upcStart = '702';

/** The number of the barcode. Its last digit is a check digit. */
export const upcOf = ({ sku }: Pick<Product, 'sku'>) => {
  // SKU 8130 gives 70200008130. The digits at even indexes add up to 10 and count three times, the
  // others add up to 11, so the sum is 41 and the check digit 9.
  const digits = upcStart + sku.padStart(8, '0');
  const sum = Array.from(digits, Number).reduce(
    (total, digit, index) => total + digit * (index % 2 ? 1 : 3),
    0,
  );
  return `${digits}${(10 - (sum % 10)) % 10}`;
};

/**
 * Comparing with the recomputed barcode rejects a wrong check digit or length.
 */
export const findByUpc = (upc: string) => {
  const product = upc.startsWith(upcStart) ? findProduct(upc.slice(3, 11).replace(/^0+/, '')) : undefined;
  return product && upcOf(product) === upc ? product : undefined;
};
