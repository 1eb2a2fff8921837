import { askVendor } from './recorder';

export const AkamaiBMP = {
  getSensorData: () => askVendor('AkamaiBMP', 'getSensorData', [], 'no-sensor'),
};
