/**
 * Category addresses that are built into the app: a fallback list of categories, and the tiles of the home page.
 * They come from an older site, so each one is mapped to a current category.
 */
export const builtInAddresses: Record<string, string> = {
  '10000000': '/auto-parts',
  '/parts': '/auto-parts',
  '27ds': '/interior-accessories',
  '25be': '/exterior-accessories',
  '2i50zj': '/truck-and-towing',
  '26ss': '/tools',
  '/tools-and-equipment': '/tools',
  '26rs': '/chemicals-oil-wash',
  '/fluids-and-chemicals': '/chemicals-oil-wash',
  '26st': '/performance',

  '/motor-oil-and-transmission-fluid/engine-oil': '/chemicals-oil-wash/oils-fluids/motor-oil',
  '/filters-and-pcv/oil-filter': '/auto-parts/filters/oil-filters',
  '/brakes-and-traction-control/brake-pads': '/auto-parts/brakes/brake-pads',
  '/brakes-and-traction-control/brake-rotor': '/auto-parts/brakes/brake-rotors',
  '/brakes-and-traction-control/brake-caliper': '/auto-parts/brakes/brake-calipers',
  '/brakes-and-traction-control/performance-brake-pads':
    '/performance/performance-brakes/performance-brake-pads',
  '/batteries-starting-and-charging/battery': '/auto-parts/batteries-starting-charging/batteries',
  '/engine-management/oxygen-sensor': '/auto-parts/ignition-engine-management/oxygen-sensors',
  '/ignition-tune-up-and-routine-maintenance/wiper-blade-windshield':
    '/auto-parts/wipers-lighting/wiper-blades',
  '/collision-body-parts-and-hardware/headlight': '/auto-parts/wipers-lighting/headlight-bulbs',
  '/batteries-starting-and-charging/alternator': '/auto-parts/batteries-starting-charging/alternators',
  '/batteries-starting-and-charging/starter': '/auto-parts/batteries-starting-charging/starters',
};
