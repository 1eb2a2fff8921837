import { fittingProducts } from '../catalogue/productList';
import type { Shelf } from '../world/catalogue/categories';
import { fitmentOf } from '../world/catalogue/fitment';
import type { Product, Vehicle, World } from '../world/types';
import { vehicles } from '../world/vehicles/vehicles';
import { findParts } from './findParts';
import { toPlainWords } from './words';

const ranks = ['fits', 'needs an engine', 'universal', 'needs a vehicle', 'does not fit'] as const;

const plainModel = new Map(vehicles.map(({ model }) => [model, toPlainWords(model)]));

/**
 * The vehicles that the text may name, as in "battery for 2016 civic". The best match counts, so a "Sprinter 2500" is
 * not a Ram 2500.
 */
const namedVehicles = (text: string): (Vehicle | undefined)[] => {
  const words = new Set(toPlainWords(text));
  const ofModel = vehicles.filter(({ model }) => plainModel.get(model)!.every((word) => words.has(word)));
  const countWords = ({ make, model }: Vehicle) =>
    toPlainWords(`${make} ${model}`).filter((word) => words.has(word)).length;
  const mostWords = Math.max(...ofModel.map(countWords));
  const bestMatches = ofModel.filter((vehicle) => countWords(vehicle) === mostWords);
  const ofYear = bestMatches.filter(({ year }) => words.has(String(year)));
  if (ofYear.length > 0) return ofYear;
  return bestMatches.length > 0 ? bestMatches : [undefined];
};

/** The parts that a search finds, fitting ones first. Parts that don't fit are only shown if there are no others. */
export const search = ({ products }: World, text: string, vehicle?: Vehicle) => {
  const found = findParts(products, text);
  const fitting = fittingProducts(found, vehicle);
  const results = fitting.length > 0 ? fitting : found;
  const shoppedFor = vehicle ? [vehicle] : namedVehicles(text);
  const rankOf = (product: Product) =>
    Math.min(...shoppedFor.map((one) => ranks.indexOf(fitmentOf(product, one))));
  const rank = new Map(results.map((product) => [product, rankOf(product)]));
  return results.sort((one, other) => rank.get(one)! - rank.get(other)!);
};

export const shelvesOf = (products: Product[]): Shelf[] => [...new Set(products.map(({ shelf }) => shelf))];
