import { Path, Svg } from '@/platform/svg';
import { colors } from '@/components/kv-mobile-components';

const DISC = 'M25.5 .5a25.5 25.5 0 1 1 0 51a25.5 25.5 0 1 1 0-51z';
const CAR =
  'M17.2 17.4C17.6 16 18.6 15 20 15H31C32.4 15 33.4 16 33.8 17.4L36 24.2C37.2 24.8 38 26 38 27.4V37.5C38 38.3 37.3 39 36.5 39H35C34.2 39 33.5 38.3 33.5 37.5V36H17.5V37.5C17.5 38.3 16.8 39 16 39H14.5C13.7 39 13 38.3 13 37.5V27.4C13 26 13.8 24.8 15 24.2z';
const WINDSCREEN = 'M19.6 18H31.4L33.3 24H17.7z';
const LAMPS = 'M17.5 28a2 2 0 1 1 0 4a2 2 0 1 1 0-4zM33.5 28a2 2 0 1 1 0 4a2 2 0 1 1 0-4zM22 29.2h7v1.8h-7z';

/** A car that comes towards the viewer. */
export const VehicleFront = () => (
  <Svg viewBox="0 0 51 52" width={52} height={52} aria-hidden testID="product-finder-vehicle-image">
    <Path d={DISC} fill={colors.gray6} />
    <Path d={CAR} fill={colors.white} />
    <Path d={WINDSCREEN + LAMPS} fill={colors.gray6} />
  </Svg>
);
