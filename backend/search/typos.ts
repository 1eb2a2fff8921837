import { shelves } from '../world/catalogue/categories';
import { toWords } from './words';

const knownWords = new Set(
  shelves
    .flatMap(({ name, partType }) =>
      toWords([name, ...partType.lines, ...(partType.positions ?? [])].join(' ')),
    )
    .filter((word) => word.length > 3),
);

const sorted = (word: string) => Array.from(word).sort().join('');

/** A letter too many, too few or wrong, in long words two side by side, or all of them in another order. */
const isTypoOf = (typed: string, word: string) => {
  const longest = Math.max(typed.length, word.length);
  const shortest = Math.min(typed.length, word.length);
  if (typed[0] !== word[0] || longest - shortest > 2) return false;
  let start = 0;
  while (start < shortest && typed[start] === word[start]) start++;
  let end = 0;
  while (end < shortest - start && typed.at(-1 - end) === word.at(-1 - end)) end++;
  return longest - start - end <= (shortest > 6 ? 2 : 1) || sorted(typed) === sorted(word);
};

export const correct = (typed: string) =>
  typed.length < 4 || /\d/.test(typed) || knownWords.has(typed)
    ? typed
    : ([...knownWords].find((word) => isTypoOf(typed, word)) ?? typed);

/** "Wipp" begins like a wiper, and "batery" is all of a battery. */
export const correctStart = (typed: string) => {
  const meant = [...knownWords].find((word) => isTypoOf(typed, word.slice(0, typed.length)));
  return typed.length > 3 && meant ? meant : correct(typed);
};
