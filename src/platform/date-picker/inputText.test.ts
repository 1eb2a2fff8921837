import { fromInputText, toInputText } from './inputText';

const evening = new Date(2026, 0, 31, 18, 45, 30, 250);

test.each([
  ['date', '2026-01-31', '2026-02-05', new Date(2026, 1, 5, 18, 45)],
  ['time', '18:45', '07:05', new Date(2026, 0, 31, 7, 5)],
] as const)('a %s field shows and changes only its own part of a date', (mode, shown, typed, picked) => {
  expect(toInputText(mode, evening)).toBe(shown);
  expect(fromInputText(mode, typed, evening)).toEqual(picked);
});
