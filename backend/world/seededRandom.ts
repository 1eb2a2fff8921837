/**
 * A number from 0 to 1 that looks random, but is always the same for the same text.
 * New sample data therefore doesn't change the existing data, as a sequence of random numbers would.
 */
export const seededRandom = (text: string) => {
  let hash = 0x811c9dc5;
  for (let index = 0; index < text.length; index++)
    hash = Math.imul(hash ^ text.charCodeAt(index), 0x01000193);
  // Without this last mixing, texts with different last letters have similar values.
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  hash = Math.imul(hash ^ (hash >>> 12), 0x297a2d39);
  return ((hash ^ (hash >>> 15)) >>> 0) / 0x1_0000_0000;
};

/** A whole number from `lowest` to `highest`. */
export const seededNumber = (text: string, lowest: number, highest: number) =>
  lowest + Math.floor(seededRandom(text) * (highest - lowest + 1));

export const seededChoice = <Item>(text: string, items: readonly Item[]) =>
  items[Math.floor(seededRandom(text) * items.length)]!;
