/*
 * Suggests names of shelves and brands for an unfinished search. The index is built once, when the
 * module loads, from the same list that later puts its matches in order.
 */
import { brands } from '../world/catalogue/brands';
import { shelves } from '../world/catalogue/categories';
import { createNameIndex } from './nameIndex';
import { toSearchWords } from './words';

const popular = shelves.filter(({ partType }) => partType.popular).map(({ name }) => name);

const names = [...shelves, ...brands].map(({ name }) => name);
const index = createNameIndex(names);

/** Suggestions for the text so far, or the most popular searches. */
export const suggest = (text: string) => {
  if (!text.trim()) return popular.slice(0, 8);
  const found = index.findBest(toSearchWords(text));
  // Filtering `names` puts shelves before brands, whatever order the index returns.
  return names.filter((name) => found.includes(name)).slice(0, 8);
};
