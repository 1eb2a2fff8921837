import { brands } from '../world/catalogue/brands';
import { shelves } from '../world/catalogue/categories';
import { correctStart } from './typos';
import { toSearch, toWords } from './words';

const popular = shelves.filter(({ partType }) => partType.popular).map(({ name }) => name);

const terms = [...shelves, ...brands].map(({ name }) => ({ name, words: toWords(name) }));

const beginsTerm = (word: string) => terms.some(({ words }) => words.some((one) => one.startsWith(word)));

/** The names in which most of the words begin one. */
const goingOn = (words: string[]) => {
  const counts = terms.map(
    ({ words: own }) => words.filter((word) => own.some((one) => one.startsWith(word))).length,
  );
  const most = Math.max(1, ...counts);
  return terms.filter((_, index) => counts[index] === most).map(({ name }) => name);
};

/** What people search for most, or how a term that is being typed may go on. */
export const suggest = (text: string) => {
  if (!text.trim()) return popular.slice(0, 8);
  return goingOn(toSearch(text).map((word) => (beginsTerm(word) ? word : correctStart(word)))).slice(0, 8);
};
