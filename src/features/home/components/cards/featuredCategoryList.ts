/*
 * Holds a fixed list of shop categories, each with a label, a shelf path and a picture bundled
 * with the app. The pictures are gathered in one lookup first, which keeps the long asset paths
 * out of the list. A small helper then turns each row into an object, and the entries keep the
 * order in which they are written.
 */
import type { ImageSourcePropType } from 'react-native';

export interface FeaturedCategory {
  /**
   * Not limited to an address: a bundled picture from `require` fits as well as an object with a
   * `uri`.
   */
  imageURL: ImageSourcePropType;
  /** The path of a shelf. It may have a query. */
  CTALink: string;
  text: string;
}

/**
 * Each `require` needs a literal path, because the bundler resolves it at build time. A path put
 * together from a key wouldn't be found. The paths climb five folders, from `cards` to the parent
 * of `src`, so they must change if this module moves.
 */
const folder = {
  oil: require('../../../../../assets/images/featured_categories/fy21p0506-grid4-engine-oil-m.jpg'),
  oilFilter: require('../../../../../assets/images/featured_categories/fy21p0506-grid4-oil-filter-m.jpg'),
  pads: require('../../../../../assets/images/featured_categories/evergreen-grid4-Pads-v2-m.jpg'),
  rotors: require('../../../../../assets/images/featured_categories/evergreen-grid4-rotors-m.jpg'),
  calipers: require('../../../../../assets/images/featured_categories/evergreen-grid4-brakecalipers-m.jpg'),
  performance: require('../../../../../assets/images/featured_categories/evergreen-grid4-performancebrake-m.jpg'),
  batteries: require('../../../../../assets/images/featured_categories/evergreen-grid4-batteries-m.jpg'),
  sensors: require('../../../../../assets/images/featured_categories/evergreen-grid4-O2-sensors-m.jpg'),
  wipers: require('../../../../../assets/images/featured_categories/evergreen-grid4-wipers-m.jpg'),
  headlights: require('../../../../../assets/images/featured_categories/evergreen-grid4-headlights-m.jpg'),
  alternators: require('../../../../../assets/images/featured_categories/evergreen-grid4-Alternator-m.jpg'),
  starters: require('../../../../../assets/images/featured_categories/evergreen-grid4-Starter-m.jpg'),
};

/**
 * The label and the path are both strings, so the compiler doesn't notice when they are swapped.
 * The label comes first.
 */
const category = (text: string, CTALink: string, imageURL: ImageSourcePropType): FeaturedCategory => ({
  text,
  CTALink,
  imageURL,
});

/** The app's own selection, for when there is no editorial content. */
export const featuredCategories: readonly FeaturedCategory[] = [
  category('Engine Oil', '/motor-oil-and-transmission-fluid/engine-oil', folder.oil),
  category('Oil Filter', '/filters-and-pcv/oil-filter', folder.oilFilter),
  category('Brake Pads', '/brakes-and-traction-control/brake-pads', folder.pads),
  category('Brake Rotors', '/brakes-and-traction-control/brake-rotor', folder.rotors),
  category('Brake Calipers', '/brakes-and-traction-control/brake-caliper', folder.calipers),
  category('Performance Brakes', '/brakes-and-traction-control/performance-brake-pads', folder.performance),
  category('Batteries', '/batteries-starting-and-charging/battery', folder.batteries),
  category('O2 Sensors', '/engine-management/oxygen-sensor', folder.sensors),
  category('Wipers', '/ignition-tune-up-and-routine-maintenance/wiper-blade-windshield', folder.wipers),
  category('Headlights', '/collision-body-parts-and-hardware/headlight', folder.headlights),
  category('Alternators', '/batteries-starting-and-charging/alternator', folder.alternators),
  category('Starters', '/batteries-starting-and-charging/starter', folder.starters),
];
