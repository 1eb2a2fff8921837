/*
 * Checks splitMatches by writing its runs as one string with brackets around the matches.
 */
import { splitMatches } from './splitMatches';

// The third case needs escaping: a bare "(" would be an invalid pattern, and a bare "." would
// match any character.
test.each([
  ['Brake Pad Set', 'pad br', '[Br]ake [Pad] Set'],
  ['Brake Pads', 'b brake', '[Brake] Pads'],
  ['Oil (5W-30)', '(5w .', 'Oil [(5W]-30)'],
  ['Oil Filters', ' ', 'Oil Filters'],
])('the matches in "%s" for "%s"', (text, words, expected) => {
  const runs = splitMatches(text, words).map((run) => (run.isMatch ? `[${run.text}]` : run.text));
  expect(runs.join('')).toBe(expected);
});
