const toOne = (word: string) =>
  word
    .replace(/ies$/, 'y')
    .replace(/(?<=ch|sh|ss|x)es$/, '')
    .replace(/(?<=[^s])s$/, '');

/** "Batteries " and "battery" find the same. */
export const toWords = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z\d]+/)
    .filter(Boolean)
    .map(toOne);

/** "F-150" and "f150" name the same vehicle. */
export const toPlainWords = (name: string) => toWords(name.replaceAll('-', ''));

/** What people call a thing that stands on the shelf under another name. */
const otherNames = Object.entries({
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
  'battery charger': 'battery maintainer', // there is none, and it isn't about the battery of a Charger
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

const fillers = new Set(['a', 'an', 'and', 'for', 'my', 'of', 'the', 'with']);

/** What a search is about. A dash joins: "H-11" is no "H" and "11", and every part is known by joined words too. */
export const toSearch = (text: string) => {
  const words = toWords(text.replace(/['’-]/g, '')).filter((word) => !fillers.has(word));
  const named = otherNames.reduce(
    (all, [name, shelfName]) => all.replace(` ${name} `, ` ${shelfName} `),
    ` ${words.join(' ')} `,
  );
  return named.split(' ').filter(Boolean);
};

/** Numbers are written with blanks and dashes of all kinds, or without, and copied with what stands before them. */
export const toNumber = (text: string) =>
  text.toLowerCase().replace(/\b(?:part|sku|item)\b(?: no\b| number\b)?|[^a-z\d]/g, '');
