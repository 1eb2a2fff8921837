import type { ImageRequireSource } from 'react-native';

const truckTowing: ImageRequireSource = require('../../../../../assets/images/shopImages/TruckTowing.png');

const images = new Map<string, ImageRequireSource>([
  ['auto parts', require('../../../../../assets/images/shopImages/AutoParts.png')],
  ['exterior accessories', require('../../../../../assets/images/shopImages/ExteriorAccessories.png')],
  ['chemicals, oil & wash', require('../../../../../assets/images/shopImages/FluidsChemicals.png')],
  ['interior accessories', require('../../../../../assets/images/shopImages/InteriorAccessories.png')],
  ['performance', require('../../../../../assets/images/shopImages/PerformanceProducts.png')],
  ['shop', require('../../../../../assets/images/shopImages/Shop.png')],
  ['tools', require('../../../../../assets/images/shopImages/ToolsEquipment.png')],
  ['trucks', truckTowing],
  ['truck and towing', truckTowing],
]);

/** Returns the header picture of a level, or undefined for most of them. `label` must be in lower case. */
export const getShopImage = (label: string): ImageRequireSource | undefined => images.get(label);
