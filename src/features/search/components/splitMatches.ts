const escape = (word: string) => word.replace(/[\\^$.*+?()[\]{}|]/g, String.raw`\$&`);

/** Splits a text at the matches of any of the words. Ignores upper and lower case. */
export function splitMatches(text: string, words: string): { text: string; isMatch: boolean }[] {
  const patterns = words
    .split(' ')
    .filter(Boolean)
    // Longer words come first, because one may start with a shorter one.
    .sort((one, other) => other.length - one.length)
    .map(escape);
  if (patterns.length === 0) return [{ text, isMatch: false }];
  return text
    .split(new RegExp(`(${patterns.join('|')})`, 'i'))
    .map((run, index) => ({ text: run, isMatch: index % 2 === 1 }))
    .filter((run) => run.text !== '');
}
