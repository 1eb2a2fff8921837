const toSingular = (word: string) =>
  word
    .replace(/ies$/, 'y')
    .replace(/(?<=ch|sh|ss|x)es$/, '')
    .replace(/(?<=[^s])s$/, '');

/** Splits a text into words in the singular, so that "Batteries " and "battery" match. */
export const toWords = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z\d]+/)
    .filter(Boolean)
    .map(toSingular);

/** The same without hyphens, so that "F-150" and "f150" match. */
export const toPlainWords = (name: string) => toWords(name.replaceAll('-', ''));

/** Other names for parts, with the words that their shelf uses. */
const synonyms = Object.entries({
  'car oil': 'motor oil',
  'engine oil': 'motor oil',
  'motor oil filter': 'oil filter',
  'transmission oil': 'transmission fluid',
  atf: 'transmission fluid',
  'wiper fluid': 'washer fluid',
  'windshield fluid': 'washer fluid',
  'low beam': 'headlight',
  'front light': 'headlight',
  'light bulb': 'headlight bulb',
  'work lamp': 'work light',
  lamp: 'headlight',
  'head light': 'headlight',
  headlite: 'headlight',
  headlamp: 'headlight',
  'anti freeze': 'antifreeze',
  break: 'brake',
  'disc brake pad': 'brake pad',
  disc: 'rotor',
  bearing: 'hub',
  'hub assembly': 'hub',
  'strut assembly': 'strut',
  'battery charger': 'battery maintainer', // the shop has no chargers; without this line, "charger" would mean the Dodge
  'jump box': 'jump starter',
  'tow hitch': 'trailer hitch',
  'phone holder': 'phone mount',
  'starter motor': 'starter',
  'turn over': 'start',
  'drive belt': 'serpentine belt',
  'fan belt': 'serpentine belt',
  'coil pack': 'ignition coil',
  'o2 sensor': 'oxygen sensor',
  'lambda sensor': 'oxygen sensor',
  'pollen filter': 'cabin filter',
  'ac filter': 'cabin filter',
  'a c filter': 'cabin filter',
  'car mat': 'floor mat',
  'shock absorber': 'shock',
  'check engine light': 'code reader',
  obd: 'code reader',
  obd2: 'code reader',
  scanner: 'code reader',
  inch: 'in',
  'driver side': 'left',
  'passenger side': 'right',
  'front rear': '',
  'left right': '',
  'wind shield': '',
  windsheild: '',
  windshield: '',
  windscreen: '',
});

const fillerWords = new Set(['a', 'an', 'and', 'for', 'my', 'of', 'the', 'with']);

/**
 * The words of a search, without filler words and with the shop's names for parts. Hyphens are removed, as every part
 * can also be found by joined words: "H-11" becomes "h11".
 */
export const toSearchWords = (text: string) => {
  const words = toWords(text.replace(/['’-]/g, '')).filter((word) => !fillerWords.has(word));
  const withShopNames = synonyms.reduce(
    (all, [name, shelfName]) => all.replace(` ${name} `, ` ${shelfName} `),
    ` ${words.join(' ')} `,
  );
  return withShopNames.split(' ').filter(Boolean);
};

/** Removes spaces, dashes and labels such as "SKU" from a number. */
export const toNumber = (text: string) =>
  text.toLowerCase().replace(/\b(?:part|sku|item)\b(?: no\b| number\b)?|[^a-z\d]/g, '');
