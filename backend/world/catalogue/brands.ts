/**
 * Keeps the colours of each brand and finds the brand that a product line belongs to. The record
 * is turned into a list once, and brandOf searches that list from the top for a name that the line
 * starts with.
 */
export interface Brand {
  name: string;
  /** The main colour of the packages, and a contrasting one. */
  colours: [string, string];
}

/**
 * The keys are the brand names, and a product line must begin with one of them. If one name ever
 * begins with another, the longer must stand first, or the shorter would match its lines.
 */
const colours: Record<string, [string, string]> = {
  'Kestrova Select': ['#F26100', '#FFFFFF'],
  'Granite Stop': ['#4A5058', '#F2B705'],
  Tarrow: ['#C5283D', '#FFE8D6'],
  Ironvolt: ['#23262B', '#E3B23C'],
  Clearlane: ['#0B6E99', '#BFE3F0'],
  Purelane: ['#2E7D4F', '#F4F1DE'],
  Dustwell: ['#B23A2E', '#FAD7A0'],
  Northway: ['#12406B', '#F4D35E'],
  Merrow: ['#7B1E3A', '#F0E6D2'],
  Emberwick: ['#B3261E', '#F6C945'],
  Corvane: ['#31538F', '#D9E2F0'],
  Ridgeform: ['#D9A514', '#26282B'],
  Halder: ['#2B6CB0', '#E2ECF7'],
  Frostvale: ['#1B8FB3', '#E6F7FB'],
  Lumenfox: ['#5B3A8E', '#F7E26B'],
  Pulsegate: ['#007A6E', '#D5F2EC'],
  Cabinwell: ['#6B4F3A', '#D9C3A5'],
  Softmile: ['#4A5568', '#CBD5E0'],
  Roadmere: ['#2F5D50', '#C8DDD3'],
  Hitchcroft: ['#A32638', '#2B2B2B'],
  'Hollis & Pike': ['#C43E1C', '#2B2B2B'],
  Torqwell: ['#0057A8', '#FFD200'],
  Otterglide: ['#006B54', '#B8E27A'],
  'Suds & Son': ['#2F7FE0', '#FFD166'],
  Velocinder: ['#D7263D', '#1B1B1E'],
  Apexwright: ['#E4572E', '#2E294E'],
};

/**
 * Entries keep the order in which the record is written, so that order is also the order of the
 * search.
 */
export const brands: readonly Brand[] = Object.entries(colours).map(([name, pair]) => ({
  name,
  colours: pair,
}));

/** The brand of a product line, such as "Granite Stop Ceramic". */
export const brandOf = (line: string) => brands.find(({ name }) => line.startsWith(name))!;
