import type { Vehicle } from '../types';
import { vehicles } from './vehicles';

/** VINs don't use I, O and Q, because they look like digits. */
const letters = 'ABCDEFGHJKLMNPRSTUVWXYZ123456789';
const yearLetters = 'ABCDEFGHJKLMNPRSTVWXY123456789'; // from 1980 on, and again from 2010

/** The value of a character is the last digit of its index. */
const values = '0123456789.ABCDEFGH..JKLMN.P.R..STUVWXYZ';
const weights = [8, 7, 6, 5, 4, 3, 2, 10, 0, 9, 8, 7, 6, 5, 4, 3, 2];

/** The check digit, which is the ninth character of a VIN. */
export const checkDigit = (vin: string) => {
  const sum = weights.reduce(
    (total, weight, index) => total + weight * (values.indexOf(vin[index]!) % 10),
    0,
  );
  return sum % 11 === 10 ? 'X' : String(sum % 11);
};

const letterFor = (number: number) => letters[number % letters.length]!;

/**
 * The parts of a VIN that describe the vehicle: maker, model, year and engine size.
 * A VIN doesn't contain turbochargers and hybrid drives, so some VINs match several vehicles.
 */
const describe = ({ year, engine, generation: { model, body, drive } }: Vehicle) => {
  const isCar = ['compact', 'midsize', 'full size', 'sports'].includes(body);
  const [cars, others = cars] = model.make.vinStarts.split(' ');
  const size = Number(engine.match(/[\d.]+/)?.[0].replace('.', '') ?? 0);
  return {
    start: (isCar ? cars! : others!) + letterFor(model.modelId % 100) + letterFor(drive.charCodeAt(0)),
    // A letter in this place means 2010 or later, a digit an earlier year.
    middle: `${letterFor(Math.floor(size / 32))}${year < 2010 ? 4 : 'F'}${letterFor(size)}`,
    year: yearLetters[(year - 1980) % 30]!,
  };
};

/** The VIN of one vehicle of this type. */
export const createVin = (vehicle: Vehicle, serialNumber: number) => {
  const { start, middle, year } = describe(vehicle);
  const serial = String(serialNumber).padStart(6, '0');
  const vin = (digit: string) => `${start}${middle}${digit}${year}K${serial}`;
  return vin(checkDigit(vin('0')));
};

const keyOf = (vin: string) => vin.slice(0, 8) + vin[9];

let byKey: Map<string, Vehicle[]> | undefined;

const createVinIndex = () => {
  const index = new Map<string, Vehicle[]>();
  for (const vehicle of vehicles) {
    if (!vehicle.engine) continue;
    const key = keyOf(createVin(vehicle, 0));
    index.set(key, [...(index.get(key) ?? []), vehicle]);
  }
  return index;
};

/** The vehicles that match a VIN. The first eleven characters are enough, because the rest is the serial number. */
export const decodeVin = (typed: string): Vehicle[] => {
  // These letters don't occur in VINs, so they are misread digits.
  const vin = typed.toUpperCase().replace(/[OQ]/g, '0').replaceAll('I', '1');
  if (vin.length < 11 || (vin.length === 17 && vin[8] !== checkDigit(vin))) return [];
  byKey ??= createVinIndex();
  return byKey.get(keyOf(vin)) ?? [];
};
