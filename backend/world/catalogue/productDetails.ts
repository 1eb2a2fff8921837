import { chanceNumber, chanceOf } from '../chance';
import type { Product } from '../types';
import type { PartType } from './partType';

/** A line that is named after one of the values has that one. */
const choose = ({ sku, title }: Product, name: string, values: string[]) =>
  values.find((value) => title.split(/[ ,]+/).includes(value.split(/[ ,]+/)[0]!)) ??
  chanceOf(`${sku} ${name}`, values);

const toText = (product: Product, name: string, values: PartType['specifications'][string]) => {
  if (typeof values === 'string') return choose(product, name, values.split(' | '));
  const [lowest, highest, unit = ''] = values;
  return `${chanceNumber(`${product.sku} ${name}`, lowest, highest)} ${unit}`.trim();
};

/** What the product page tells about a product beside its price. */
export const detailsOf = (product: Product) => {
  const { specifications, about, features } = product.shelf.partType;
  return {
    about,
    features,
    specifications: [
      { name: 'Brand', value: product.brand },
      ...(product.position ? [{ name: 'Position', value: product.position }] : []),
      ...Object.entries(specifications).map(([name, values]) => ({
        name,
        value: toText(product, name, values),
      })),
    ],
  };
};
