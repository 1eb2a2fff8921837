const escape = (word: string) => word.replace(/[\\^$.*+?()[\]{}|]/g, String.raw`\$&`);

/** Cuts a text into what one of the words is found in, in any case, and what lies between. */
export function splitMatches(text: string, words: string): { text: string; isMatch: boolean }[] {
  const patterns = words
    .split(' ')
    .filter(Boolean)
    // A longer word may begin with a shorter one.
    .sort((one, other) => other.length - one.length)
    .map(escape);
  if (patterns.length === 0) return [{ text, isMatch: false }];
  return text
    .split(new RegExp(`(${patterns.join('|')})`, 'i'))
    .map((run, index) => ({ text: run, isMatch: index % 2 === 1 }))
    .filter((run) => run.text !== '');
}
