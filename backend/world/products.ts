/*
 * Lists a small fixed range of products, each with its number, title, part type and the path of
 * its page.
 */
import type { Product } from './types';

/**
 * The number of a product occurs twice, in `sku` and near the end of `path`, so both have to
 * change together. The readable part of a path is not always the full title: the battery's leaves
 * out "Group Size" and "500 CCA". The numbers are strings, and the list is read-only.
 */
export const products: readonly Product[] = [
  {
    sku: '104233',
    title: 'Granite Stop Ceramic Brake Pads, Front',
    partType: 'brake pads',
    path: '/brakes/brake-pads/p/granite-stop-ceramic-brake-pads-front/104233_0_0',
  },
  {
    sku: '104871',
    title: 'Granite Stop Coated Brake Rotor, Front',
    partType: 'brake rotor',
    path: '/brakes/brake-rotors/p/granite-stop-coated-brake-rotor-front/104871_0_0',
  },
  {
    sku: '210415',
    title: 'Ironvolt Gold Battery, Group Size 51R, 500 CCA',
    partType: 'battery',
    path: '/batteries-starting-and-charging/battery/p/ironvolt-gold-battery-51r/210415_0_0',
  },
  {
    sku: '330128',
    title: 'Clearlane 26 in. Beam Wiper Blade',
    partType: 'wiper blade',
    path: '/collision-body-parts-and-hardware/wiper-blades/p/clearlane-26-beam-wiper-blade/330128_0_0',
  },
  {
    sku: '415502',
    title: 'Northway Full Synthetic Motor Oil 5W-30, 5 Quart',
    partType: 'motor oil',
    path: '/fluids/motor-oil/p/northway-full-synthetic-5w-30-5-quart/415502_0_0',
  },
  {
    sku: '418096',
    title: 'Purelane Extended Life Oil Filter',
    partType: 'oil filter',
    path: '/filters-and-pcv/oil-filter/p/purelane-extended-life-oil-filter/418096_0_0',
  },
];
