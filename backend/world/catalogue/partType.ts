import type { PictureName } from '../pictures/pictures';
import type { Need } from '../vehicles/needs';

/** A kind of part. Each has its own shelf. */
export interface PartType {
  name: string;
  /** The singular of `name`, if it isn't `name` without its plural ending. */
  singular?: string;
  picture: PictureName;
  /** The need of a vehicle that the part must match. Missing for parts that fit any vehicle. */
  fits?: Need;
  /** Each position is a separate product. */
  positions?: string[];
  /** Each size is a separate product. The number is a factor for the price. */
  sizes?: Record<string, number>;
  /** The price of the middle product line. */
  price: number;
  /** The warranty of all product lines. By default, it depends on the line and the category. */
  warrantyMonths?: number;
  /** The deposit that is paid back for the old part. */
  core?: number;
  /** The brand and name of each product line, the best one first. */
  lines: string[];
  /** Either the possible values, separated by "|", or the lowest and the highest number with a unit. */
  specifications: Record<string, string | [number, number, string?]>;
  about: string;
  features: string[];
  /** A hint for buyers, shown on the tile. */
  note?: string;
  /** Too heavy for a parcel. */
  isFreight?: true;
  /** The customer chooses the details on a page of the web site. */
  isMadeToOrder?: true;
  /** States where the part can't be shipped. */
  notSentTo?: string[];
  /** Sold with California's Proposition 65 warning. */
  hasProp65Warning?: true;
  /** Listed among the popular parts of its category. */
  popular?: true;
}

/** Groups of shelves, by name. */
export type Department = Record<string, PartType[]>;
