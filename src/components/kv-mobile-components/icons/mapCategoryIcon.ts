import { KVIconList } from './KVIconList';

const icons = new Map([
  ['auto parts', KVIconList.battery],
  ['interior accessories', KVIconList.accessoriesInterior],
  ['exterior accessories', KVIconList.accessoriesExterior],
  ['truck and towing', KVIconList.truck],
  ['tools', KVIconList.tools],
  ['chemicals, oil & wash', KVIconList.chemicals],
  ['performance', KVIconList.performance],
]);

/** Returns the icon of a top category of the shop. */
export const mapCategoryIcon = (label?: string | null): KVIconList =>
  icons.get(label?.toLowerCase() ?? '') ?? KVIconList.vehicle;
