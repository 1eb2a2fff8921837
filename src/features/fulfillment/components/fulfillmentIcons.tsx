/*
 * Builds eight icons from four shapes. One factory joins a path with a frame, so the small icon of
 * a row and the larger one of a delivery option can share a drawing. The frames differ in size and
 * in how closely they crop the 24 by 24 grid of the paths.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

// Material Design Icons, under the licence beside the design system's icons.
const BOX =
  'M21,16.5C21,16.88 20.79,17.21 20.47,17.38L12.57,21.82C12.41,21.94 12.21,22 12,22C11.79,22 11.59,21.94 11.43,21.82L3.53,17.38C3.21,17.21 3,16.88 3,16.5V7.5C3,7.12 3.21,6.79 3.53,6.62L11.43,2.18C11.59,2.06 11.79,2 12,2C12.21,2 12.41,2.06 12.57,2.18L20.47,6.62C20.79,6.79 21,7.12 21,7.5V16.5M12,4.15L10.11,5.22L16,8.61L17.96,7.5L12,4.15M6.04,7.5L12,10.85L13.96,9.75L8.08,6.35L6.04,7.5M5,15.91L11,19.29V12.58L5,9.21V15.91M19,15.91V9.21L13,12.58V19.29L19,15.91Z';
const CLOCK =
  'M21,10.12H14.22L16.96,7.3C14.23,4.6 9.81,4.5 7.08,7.2C4.35,9.91 4.35,14.28 7.08,17C9.81,19.7 14.23,19.7 16.96,17C18.32,15.65 19,14.08 19,12.1H21C21,14.08 20.12,16.65 18.36,18.39C14.85,21.87 9.15,21.87 5.64,18.39C2.14,14.92 2.11,9.28 5.62,5.81C9.13,2.34 14.76,2.34 18.27,5.81L21,3V10.12M12.5,8V12.25L16,14.33L15.28,15.54L11,13V8H12.5Z';
/**
 * Almost as wide as the whole grid, but only from 4 to 20 in height. The crop of the other shapes
 * would cut off its sides.
 */
const TRUCK =
  'M3,13.5L2.25,12H7.5L6.9,10.5H2L1.25,9H9.05L8.45,7.5H1.11L0.25,6H4A2,2 0 0,1 6,4H18V8H21L24,12V17H22A3,3 0 0,1 19,20A3,3 0 0,1 16,17H12A3,3 0 0,1 9,20A3,3 0 0,1 6,17H4V13.5H3M19,18.5A1.5,1.5 0 0,0 20.5,17A1.5,1.5 0 0,0 19,15.5A1.5,1.5 0 0,0 17.5,17A1.5,1.5 0 0,0 19,18.5M20.5,9.5H18V12H22.46L20.5,9.5M9,18.5A1.5,1.5 0 0,0 10.5,17A1.5,1.5 0 0,0 9,15.5A1.5,1.5 0 0,0 7.5,17A1.5,1.5 0 0,0 9,18.5Z';
const SHOP = 'M12,18H6V14H12M21,14V12L20,7H4L3,12V14H4V20H14V14H18V20H20V14M20,4H4V6H20V4Z';

interface Frame {
  width: number;
  height: number;
  testID: string;
  /** Crops the icon, so that it fills its frame. */
  viewBox: string;
}

/**
 * Call this at module level, as below. Each call returns a new component type, so a call during a
 * render would make React mount the icon again every time. The viewBox is taken out by name, and
 * the rest of the frame goes to Svg as it is.
 */
const createFulfillmentIcon = (path: string, { viewBox, ...frame }: Frame) =>
  function Icon({ color = colors.black }: { color?: string }) {
    return (
      <Svg aria-hidden viewBox={viewBox} {...frame}>
        <Path d={path} fill={color} />
      </Svg>
    );
  };

/**
 * Cuts 2 units from each side of the grid, so 20 units fill 16 points.
 */
const small = (testID: string) => ({ width: 16, height: 16, testID, viewBox: '2 2 20 20' });

export const FulfillmentSTHIcon = createFulfillmentIcon(BOX, small('fulfillment-sth-icon'));
export const FulfillmentSDDIcon = createFulfillmentIcon(CLOCK, small('fulfillment-sdd-icon'));
/**
 * The viewBox must follow the spread to replace the crop of `small`. The truck needs the full
 * width of the grid.
 */
export const FulfillmentNDDIcon = createFulfillmentIcon(TRUCK, {
  ...small('fulfillment-ndd-icon'),
  viewBox: '0 0 24 24',
});
export const FulfillmentBOPUSIcon = createFulfillmentIcon(SHOP, small('fulfillment-bopus-icon'));

export const FulfillmentBoxIcon = createFulfillmentIcon(BOX, {
  width: 24,
  height: 25,
  testID: 'fulfillment-box-icon',
  viewBox: '2 1.5 20 21',
});
/**
 * Shows 3.5 to 20.5 in height, half a unit more than the truck on both sides.
 */
export const FulfillmentTruckIcon = createFulfillmentIcon(TRUCK, {
  width: 26,
  height: 18,
  testID: 'fulfillment-truck-icon',
  viewBox: '0 3.5 24 17',
});
export const FulfillmentSameDayIcon = createFulfillmentIcon(CLOCK, {
  width: 24,
  height: 24,
  testID: 'fulfillment-sdd-icon',
  viewBox: '2 2 20 20',
});
export const FulfillmentStoreIcon = createFulfillmentIcon(SHOP, {
  width: 24,
  height: 25,
  testID: 'fulfillment-store-icon',
  viewBox: '2 1.5 20 21',
});
