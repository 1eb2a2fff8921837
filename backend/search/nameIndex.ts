import MiniSearch from 'minisearch';
import { toWords } from './words';

/** Numbers such as "1500" and "2015" name a vehicle, so they must not match the beginning of a longer number. */
const isShortNumber = (word: string) => /^\d{1,4}$/.test(word);

/** Finds names by words and by beginnings of words. A word without any match may have typos. */
export const createNameIndex = (names: Iterable<string>) => {
  const index = new MiniSearch<{ name: string }>({
    idField: 'name',
    fields: ['name'],
    tokenize: (name) => {
      const words = toWords(name);
      const pairs = words.slice(1).map((word, index) => words[index] + word); // "sparkplug"
      return [...words, ...pairs];
    },
    processTerm: (word) => word,
    searchOptions: { tokenize: (text) => text.split(' '), prefix: (word) => !isShortNumber(word) },
  });
  index.addAll([...new Set(names)].map((name) => ({ name })));

  const isKnown = (word: string) => index.search(word).length > 0;
  const countTypos = (word: string) => {
    if (word.length < 4 || /\d/.test(word) || isKnown(word)) return 0;
    return word.length > 6 ? 2 : 1;
  };

  return {
    /** Names with all of the words. */
    findAll: (words: string[], withTypos = false): string[] =>
      index
        .search(words.join(' '), {
          combineWith: 'AND',
          fuzzy: (word) => withTypos && countTypos(word),
        })
        .map(({ id }) => id),
    /** Names with as many of the words as possible. */
    findBest: (words: string[]): string[] => {
      const found = index.search(words.join(' '), { fuzzy: countTypos });
      const mostTerms = Math.max(...found.map(({ queryTerms }) => queryTerms.length));
      return found.filter(({ queryTerms }) => queryTerms.length === mostTerms).map(({ id }) => id);
    },
  };
};
