import type { PictureName } from '../pictures/pictures';
import type { Need } from '../vehicles/needs';

/** A kind of part, which has a shelf of its own, and how its products differ. */
export interface PartType {
  name: string;
  /** What one of them is called, when it is not the name without its last letter. */
  oneIsCalled?: string;
  picture: PictureName;
  /** Which of a vehicle's needs it is made for. Without one it is universal. */
  fits?: Need;
  /** Each is a product of its own. */
  positions?: string[];
  /** Likewise, with what one costs beside the usual price. */
  sizes?: Record<string, number>;
  /** What the line in the middle usually costs. */
  price: number;
  /** Of all its lines. Otherwise the best one has the longest; supplies have none. */
  warrantyMonths?: number;
  /** What is paid back for the old part. */
  core?: number;
  /** Brand and name of each line, the best one first. */
  lines: string[];
  /** A text with several values separated by "|", or the lowest and the highest number with its unit. */
  specifications: Record<string, string | [number, number, string?]>;
  about: string;
  features: string[];
  /** What to know before buying, shown on the tile. */
  note?: string;
  /** Too heavy for a parcel. */
  isFreight?: true;
  /** Made for the one who orders it, with a page of the web site to say how. */
  isMadeToOrder?: true;
  /** States that it may not be sent to. */
  notSentTo?: string[];
  /** Sold with the warning that California asks for. */
  hasProp65Warning?: true;
  /** Shown among the most wanted parts of its category. */
  popular?: true;
}

/** Categories with their shelves, as the customer goes down from the top. */
export type Department = Record<string, PartType[]>;
