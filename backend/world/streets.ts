import type { Address } from './types';

interface Street {
  name: string;
  /** The first and the last house number. */
  from: number;
  to: number;
  city: string;
  state: string;
  zip: string;
}

/** The addresses that the address services know. All others count as unknown. */
const table = `
  Farnam St       | 1400-1418 | Omaha, NE 68102
  N 49th Ave      | 1800-1830 | Omaha, NE 68104
  Leavenworth St  | 3900-3924 | Omaha, NE 68105
  Dodge St        | 7300-7320 | Omaha, NE 68114
  Oakland Ave     | 20-38     | Council Bluffs, IA 51503
  W Broadway      | 2920-2936 | Council Bluffs, IA 51501
  O St            | 4730-4744 | Lincoln, NE 68510
  Grand Ave       | 1720-1730 | West Des Moines, IA 50265
  S Broadway      | 1280-1296 | Denver, CO 80210
  Iris Ave        | 2840-2858 | Boulder, CO 80301
  E McDowell Rd   | 1600-1616 | Phoenix, AZ 85006
  Lemmon Ave      | 3900-3914 | Dallas, TX 75219
  Main St         | 100-118   | San Diego, CA 92113
`;

export const streets: readonly Street[] = table
  .trim()
  .split('\n')
  .map((row) => {
    const [name, houses, town] = row.split('|').map((cell) => cell.trim());
    const [from, to] = houses!.split('-').map(Number);
    const [, city, state, zip] = /^(.*), (\w\w) (\d{5})$/.exec(town!)!;
    return { name: name!, from: from!, to: to!, city: city!, state: state!, zip: zip! };
  });

const shortForms: Record<string, string> = {
  street: 'st',
  avenue: 'ave',
  road: 'rd',
  north: 'n',
  south: 's',
  east: 'e',
  west: 'w',
};

/** Makes "1402 Farnam Street." and "1402 farnam st" equal. */
const normalize = (text: string) =>
  text
    .toLowerCase()
    .replaceAll(/[^\w\s]/g, '')
    .split(/\s+/)
    .map((word) => shortForms[word] ?? word)
    .join(' ')
    .trim();

type Place = Pick<Address, 'address1' | 'city' | 'state' | 'postalCode'>;

/** An address in postal form, with the ZIP code in nine digits. */
export const formatAddress = (street: Street, house: number): Place => ({
  address1: `${house} ${street.name}`,
  city: street.city,
  state: street.state,
  postalCode: `${street.zip}-${String(house).padStart(4, '0')}`,
});

/** Finds the address even if either the town or the ZIP code is wrong. */
export const findAddress = ({ address1, city, state, postalCode }: Place): Place | undefined => {
  const [, house, name] = /^(\d+) (.+)$/.exec(normalize(address1)) ?? [];
  const street = streets.find(
    (one) =>
      normalize(one.name) === name &&
      Number(house) >= one.from &&
      Number(house) <= one.to &&
      (one.zip === postalCode.slice(0, 5) ||
        (one.state === state && normalize(one.city) === normalize(city))),
  );
  return street && formatAddress(street, Number(house));
};

/** Whether two addresses differ only in capital letters and in the last four digits of the ZIP code. */
export const isSameAddress = (one: Place, other: Place) =>
  one.address1.toLowerCase() === other.address1.toLowerCase() &&
  one.city.toLowerCase() === other.city.toLowerCase() &&
  one.state === other.state &&
  one.postalCode.slice(0, 5) === other.postalCode.slice(0, 5);

/** Finds streets for an address that is still being typed. */
export const searchStreets = (text: string) => {
  const [, house, rest = ''] = /^(\d*)\s*(.*)$/.exec(normalize(text))!;
  if (rest === '') return [];
  const number = Number(house);
  return streets
    .filter(({ name, city }) => `${normalize(name)} ${normalize(city)}`.includes(rest))
    .filter(({ from, to }) => !house || (number >= from && number <= to))
    .map((street) => ({ street, house: house ? number : undefined }));
};
